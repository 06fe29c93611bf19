/*
 * Builds the privacy policy as one Markdown string for each of zh, en, ja and ko, filling in the
 * operator's details from the config and the outside addresses from PAGES. The template literals
 * are evaluated once, when the module loads, so MARKDOWN_NOTICES receives finished text and
 * pickNoticeContent only has to choose a language. Its line-break replacement finds nothing to
 * widen here, since the lists start with hyphens and the numbered headings with hash signs. An
 * address changed in PAGES reaches the four versions together: cloudflare, for instance, is linked
 * from sections 3 and 5, which makes eight links.
 */
import { OPERATOR } from '@/platform/config';

/** What the policy refers to, on other people's sites. */
const PAGES = {
  googleConnections: 'https://myaccount.google.com/connections',
  googleUserData: 'https://developers.google.com/terms/api-services-user-data-policy',
  googlePrivacy: 'https://policies.google.com/privacy',
  googlePartnerSites: 'https://policies.google.com/technologies/partner-sites',
  analyticsOptOut: 'https://tools.google.com/dlpage/gaoptout',
  googleAdSettings: 'https://adssettings.google.com/',
  aboutAds: 'https://optout.aboutads.info/',
  googleAds: 'https://policies.google.com/technologies/ads',
  cloudflare: 'https://www.cloudflare.com/privacypolicy/',
  openAi: 'https://openai.com/policies/privacy-policy/',
  microsoft: 'https://www.microsoft.com/privacy/privacystatement',
  amazon: 'https://aws.amazon.com/privacy/',
};

/**
 * The object has no declared type here, so a missing language becomes a type error only where
 * MARKDOWN_NOTICES takes it in, and an extra key passes unnoticed. Section numbers are plain text:
 * 1.1 refers to sections 4 and 5, so renumbering those means changing the references in four
 * languages. The date under the title is also written out four times, and section 8 promises a new
 * one with each change. The Google scopes, the providers and the ad positions are literals, so a
 * change in the service has to be carried over by hand.
 */
export const privacyContent = {
  zh: `# 隐私政策

最近更新：2026 年 11 月 17 日

本政策由 ${OPERATOR.tradingName}（以下称「我们」）制定，说明我们在运营 ${OPERATOR.domain} 社区时如何处理个人数据。如对隐私有疑问，或想行使数据保护法赋予你的权利，请写信至 [${OPERATOR.contactAddress}](mailto:${OPERATOR.contactAddress})。

## 1. 我们处理哪些数据，用于什么

- **账号**：用户 ID、用户名、昵称、头像、电子邮箱、密码验证数据、登录会话和验证令牌，用于注册、登录、找回账号和保障安全。如果你通过外部服务登录，我们会收到你允许提供的标识符、电子邮箱和个人资料，以及所需的授权令牌；你在该服务的密码不会传给我们。
- **内容与互动**：你发布的内容，以及你与他人的互动，用于提供社区功能。公开的个人主页和公开的内容对所有人开放，包括搜索引擎；其他记录的可见范围取决于相应的功能和设置。电子邮箱和登录凭据绝不会出现在公开的个人主页上。
- **设备、网络与活动记录**：用于维持服务运行和防止滥用。
- **你发给我们的信息**：反馈、举报和各类请求，用于处理和答复。通过反馈功能提交的内容会发布在 GitHub 上，因此是公开的。

无需账号即可阅读公开内容；需要账号的功能则要求提供电子邮箱。请不要在公开发布的内容和上传的文件中写入个人数据。

## 1.1 通过 Google 登录获得的数据

对于你通过 Google 登录（包括 Google One Tap）时我们获得的数据，我们承诺如下：

- **范围**：我们只请求 **openid、email、profile** 这三项权限，不请求其他权限。Google 会返回账号标识符、电子邮箱、邮箱是否已验证、姓名和头像。
- **用途**：账号标识符用于识别并登录你的账号；电子邮箱及其验证状态用于注册、找回账号和保障安全；姓名和头像作为最初的昵称和头像，你可以在设置中更改。昵称和头像是公开的，也会通过联邦网络发送到远程服务器（见第 4 节）；电子邮箱、Google 标识符和令牌绝不公开。
- **存储与访问**：这些数据存放在第 5 节所述的数据库中。身份验证服务可能会保存 Google 返回的访问令牌、刷新令牌和 ID 令牌，以及授予的权限和到期时间。只有运行服务所必需的系统和人员才能访问它们。
- **禁止的用途**：我们不会出售这些数据，不会将其用于定向广告、AI 翻译或模型训练，也不会为这些目的提供给任何人。
- **保留与删除**：这些数据会保留到你的账号关闭为止，法律要求保留更久的除外。如需提前删除，请写信至 [${OPERATOR.contactAddress}](mailto:${OPERATOR.contactAddress})。
- **撤销授权**：你可以随时在 Google 账号的[已关联应用页面](${PAGES.googleConnections})撤销我们的访问权限。

我们对从 Google API 获得的信息的使用和传输，均遵守 [Google API 服务用户数据政策](${PAGES.googleUserData})，包括其中的有限使用（Limited Use）要求。

## 2. 网站的 Cookie、统计与广告

网站用 Cookie 保存你的登录会话，用浏览器的本地存储保存语言、主题和界面偏好。另有两个 Cookie：${OPERATOR.visitorCookie} 是随机的访客标识符，${OPERATOR.regionCookie} 是访问时所在的地区。它们只用于将访客分入功能实验（A/B 测试）和决定是否加载广告，不含任何身份信息。

**Google Analytics** 只在配置了它的地方运行。登录后，它关联的是本服务自己的用户 ID，绝不是你的 Google 标识符。详情请参阅 [Google 隐私权政策](${PAGES.googlePrivacy})和 [Google 如何使用合作伙伴网站的数据](${PAGES.googlePartnerSites})；你也可以安装 [Google Analytics 停用插件](${PAGES.analyticsOptOut})。

**Google AdSense** 的广告出现在首页侧栏，以及部分模组详情页和模组列表中，所有支持的语言都是如此。你可以在 [Google 广告设置](${PAGES.googleAdSettings})中管理个性化广告，在 [AboutAds](${PAGES.aboutAds}) 选择退出，并了解 [Google 的广告技术](${PAGES.googleAds})。

如果法律要求事先取得你的同意，本政策并不能代替该同意。

## 3. 谁会处理这些数据

基础设施、数据库、文件存储、电子邮件和安全服务的提供商会代我们处理数据。**Cloudflare** 提供网站和 API 的基础设施、电子邮件服务，以及 AI 请求的网关。如果你使用外部登录，相应的服务（例如 Google、GitHub、Apple、Discord 或 X）也会按照其自身的政策处理数据。

在启用 AI 翻译和语言检测的地方，相关文本及其语言参数会经由 Cloudflare AI Gateway 发送到我们所配置的 OpenAI 服务或 Microsoft Azure OpenAI 服务。请参阅 [Cloudflare](${PAGES.cloudflare})、[OpenAI](${PAGES.openAi}) 和 [Microsoft](${PAGES.microsoft}) 的隐私页面。

页面中嵌入的视频、图片和其他外部内容，由你的浏览器直接连接到相应的外部网站加载。

在法律要求的情况下，我们也会披露数据。

## 4. 联邦网络

本服务通过 ActivityPub 与其他服务器相连。视功能和可见范围而定，你的公开账号标识符、个人资料、相关动态，以及关注和互动行为会发送到相关的远程服务器。限制可见范围的动态同样会送达收件人所在的服务器，且不经端到端加密。副本一经送达，我们便无法收回。

## 5. 保留期限与存储地点

只有在实现本政策所述目的、保障安全、处理争议或履行法律义务所需的期间内，我们才会保留个人数据；之后会将其删除或匿名化。

账号、社区内容和互动记录存放在 **Amazon Web Services** 于美国运行的数据库中；上传的文件由 **Cloudflare** 存储和分发。因此，你的数据可能会在你所在的国家或地区以外处理。详情请参阅 [Amazon Web Services](${PAGES.amazon}) 和 [Cloudflare](${PAGES.cloudflare}) 的隐私页面；如有疑问，请联系 ${OPERATOR.contactAddress}。

## 6. 你的权利

你可以在账号设置中自行修改可编辑的个人资料，也可以编辑和删除自己发布的内容。

如需查阅、获取副本、更正或删除数据，关闭账号，撤回同意，限制处理或提出反对，请写信至 [${OPERATOR.contactAddress}](mailto:${OPERATOR.contactAddress})。我们可能会请你证明账号归你所有，但绝不会索要密码。你也有权向监管机构投诉。

## 7. 安全与未成年人

我们采取合理的技术和管理措施保护数据，但没有任何系统是绝对安全的。一旦发生数据安全事件，我们会设法控制影响，并依法通知受影响的用户和主管机关。

未满 14 周岁，或未达到当地可独立表示同意的年龄的未成年人，未经监护人依适用规定作出同意，请勿提供个人数据或注册账号。

## 8. 政策的变更

本政策如有变更，会在本页公布，并更新页首的日期。
`,
  en: `# Privacy policy

Last updated: November 17, 2026

This policy explains how ${OPERATOR.tradingName} (“we”) handles personal data in running the community at ${OPERATOR.domain}. If you have questions about privacy, or want to exercise your rights under data-protection law, write to [${OPERATOR.contactAddress}](mailto:${OPERATOR.contactAddress}).

## 1. What data we handle, and why

- **Account**: user ID, username, nickname, avatar, e-mail address, password-verification data, sign-in sessions and verification tokens. We need them for sign-up, sign-in, account recovery and security. If you sign in through an outside provider, we receive the identifier, e-mail address and profile that you permit, and the authorization tokens needed. Your password with that provider never reaches us.
- **Content and interactions**: what you post and how you interact with others, so that the community's features work. Public profiles and public content are open to everyone, search engines included. Who can see other records depends on the feature and its settings. E-mail addresses and sign-in credentials are never part of a public profile.
- **Device, network and activity records**: to keep the service running and to prevent abuse.
- **Messages to us**: feedback, reports and requests, so that we can deal with them and answer. What you send through the feedback feature is published on GitHub and is therefore public.

You can read public content without an account; the features that need an account require an e-mail address. Please leave personal data out of public posts and uploads.

## 1.1 Data from signing in with Google

For the data that we obtain when you sign in with Google, Google One Tap included, we commit to the following:

- **Scope**: we ask for the scopes **openid, email, profile** and nothing more. Google returns your account identifier, your e-mail address and whether it is verified, your name and your picture.
- **Use**: the account identifier serves to recognize your account and sign you in; the e-mail address and its verified status serve sign-up, account recovery and security; name and picture become your first nickname and avatar, which you can change in the settings. Nickname and avatar are public, towards remote servers through federation too (see section 4). Your e-mail address, Google identifier and tokens are never public.
- **Storage and access**: the data lie in the database described in section 5. The authentication service may store the access, refresh and ID tokens that Google returns, with the granted scopes and expiry times. Only the systems and people who need them to run the service have access.
- **What is ruled out**: we don't sell these data, don't use them for ad targeting, AI translation or model training, and pass them on to nobody for such purposes.
- **Retention and removal**: we keep the data until your account is closed, unless the law requires us to keep them longer. To have them removed earlier, write to [${OPERATOR.contactAddress}](mailto:${OPERATOR.contactAddress}).
- **Withdrawing access**: you can withdraw our access at any time on your Google Account's [page of connected apps](${PAGES.googleConnections}).

Our use and transfer of information received from Google APIs adheres to the [Google API Services User Data Policy](${PAGES.googleUserData}), including its Limited Use requirements.

## 2. Cookies, analytics and advertising on the web site

The web site's cookies hold your sign-in session, and the browser's local storage holds your language, theme and interface preferences. There are two more cookies: ${OPERATOR.visitorCookie}, a random visitor identifier, and ${OPERATOR.regionCookie}, the region you visit from. They are used for nothing but splitting visitors into feature experiments (A/B tests) and deciding whether ads are loaded, and carry no identity data.

**Google Analytics** runs only where it is configured. After you sign in, it is linked to the service's own user ID, never to your Google identifier. Read more in [Google's privacy policy](${PAGES.googlePrivacy}) and in [how Google uses data from partner sites](${PAGES.googlePartnerSites}), or install the [Google Analytics opt-out add-on](${PAGES.analyticsOptOut}).

**Google AdSense** ads appear in the home page's sidebar and on part of the scenario pages and scenario lists, in every supported language. You can manage personalized ads in [Google's ad settings](${PAGES.googleAdSettings}), opt out at [AboutAds](${PAGES.aboutAds}), and read about [Google's advertising technologies](${PAGES.googleAds}).

Where the law requires your consent beforehand, this policy does not stand in for it.

## 3. Who else processes data

Providers of infrastructure, databases, file storage, e-mail and security process data for us. **Cloudflare** supplies the infrastructure of the web site and the API, e-mail, and the gateway for AI requests. If you use an outside sign-in, its provider, for instance Google, GitHub, Apple, Discord or X, processes data under its own policy.

Where AI translation and language detection are enabled, the text concerned and its language parameters travel through Cloudflare AI Gateway to the OpenAI service or the Microsoft Azure OpenAI service that we have configured. See the privacy pages of [Cloudflare](${PAGES.cloudflare}), [OpenAI](${PAGES.openAi}) and [Microsoft](${PAGES.microsoft}).

For embedded videos, images and other outside content, your browser connects to the outside site directly.

We also disclose data where the law requires it.

## 4. Federation

The service is connected with other servers through ActivityPub. Depending on the feature and on visibility, your public account identifier, your profile, the posts concerned, and your follows and interactions go to the remote servers concerned. Posts of restricted visibility still travel to the recipients' servers, without end-to-end encryption. We cannot recall copies once they are delivered.

## 5. How long data stay, and where

We keep personal data only as long as the purposes in this policy, security, disputes or legal duties require. After that we delete them or make them anonymous.

Accounts, community content and interaction records lie in a database run by **Amazon Web Services** in the United States; uploaded files are stored and delivered by **Cloudflare**. Your data may therefore be processed outside your country. See the privacy pages of [Amazon Web Services](${PAGES.amazon}) and [Cloudflare](${PAGES.cloudflare}); for questions, the address is ${OPERATOR.contactAddress}.

## 6. Your rights

You can change the available profile fields yourself in the account settings, and edit and delete your own content.

For access to your data, a copy, correction or deletion, to close your account, to withdraw consent, or to restrict or object to processing, write to [${OPERATOR.contactAddress}](mailto:${OPERATOR.contactAddress}). We may ask you to prove that the account is yours, but never for your password. You also have the right to complain to a supervisory authority.

## 7. Security and minors

We protect data by reasonable technical and organizational measures, though no system is completely secure. After an incident we act to limit its effects, and notify the people affected and the authorities as the law requires.

If you are under 14 years old, or below the age at which you can consent on your own where you live, do not give us personal data or create an account without the guardian consent that applies.

## 8. Changes to this policy

We publish changes to this policy on this page, with a new date at the top.
`,
  ja: `# プライバシーポリシー

最終更新日：2026年11月17日

このポリシーは、${OPERATOR.tradingName}（以下「当方」）が ${OPERATOR.domain} のコミュニティを運営するにあたって、個人データをどのように扱うかを説明するものです。プライバシーに関する質問や、データ保護法に基づく権利の行使については、[${OPERATOR.contactAddress}](mailto:${OPERATOR.contactAddress}) までご連絡ください。

## 1. 扱うデータとその目的

- **アカウント**：ユーザーID、ユーザー名、ニックネーム、アバター、メールアドレス、パスワードの検証用データ、ログインセッション、確認用トークン。登録、ログイン、アカウントの復旧、安全の確保に使います。外部サービスでログインする場合は、あなたが許可した識別子、メールアドレス、プロフィールと、必要な認可トークンを受け取ります。そのサービスのパスワードが当方に渡ることはありません。
- **投稿と交流**：あなたが投稿した内容と、ほかの人との交流の記録。コミュニティの機能を提供するために使います。公開プロフィールと公開された内容は、検索エンジンを含め誰でも見ることができます。そのほかの記録が誰に見えるかは、機能と設定によって決まります。メールアドレスとログイン情報が公開プロフィールに載ることはありません。
- **端末、ネットワーク、利用の記録**：サービスの運用と不正利用の防止に使います。
- **当方への連絡**：フィードバック、通報、各種の依頼。対応と返信に使います。フィードバック機能から送られた内容はGitHubに掲載されるため、公開されます。

公開された内容はアカウントがなくても読めます。アカウントが必要な機能には、メールアドレスの登録が必要です。公開の投稿やアップロードするファイルには、個人データを含めないでください。

## 1.1 Googleでのログインで得るデータ

Googleでのログイン（Google One Tapを含みます）で得たデータについて、次のことを約束します。

- **範囲**：要求するスコープは **openid、email、profile** のみです。Googleからは、アカウントの識別子、メールアドレス、それが確認済みかどうか、名前、写真が返されます。
- **用途**：アカウントの識別子は、あなたのアカウントを見分けてログインさせるために使います。メールアドレスとその確認状態は、登録、アカウントの復旧、安全の確保に使います。名前と写真は最初のニックネームとアバターになり、設定で変更できます。ニックネームとアバターは公開され、連合を通じてリモートサーバーにも送られます（第4節を参照）。メールアドレス、Googleの識別子、トークンが公開されることはありません。
- **保存とアクセス**：データは第5節で説明するデータベースに保存します。認証サービスは、Googleから返されたアクセストークン、リフレッシュトークン、IDトークンを、許可されたスコープと有効期限とともに保存することがあります。アクセスできるのは、サービスの運営に必要なシステムと担当者だけです。
- **行わないこと**：これらのデータを販売したり、広告のターゲティング、AI翻訳、モデルの学習に使ったりすることはなく、そのような目的で誰かに渡すこともありません。
- **保存期間と削除**：データはアカウントが閉鎖されるまで保存します。ただし、法律でより長い保存が求められる場合を除きます。それより前に削除を希望する場合は、[${OPERATOR.contactAddress}](mailto:${OPERATOR.contactAddress}) までご連絡ください。
- **アクセスの取り消し**：当方のアクセス権は、Googleアカウントの[接続済みアプリのページ](${PAGES.googleConnections})でいつでも取り消せます。

Google APIから受け取った情報の使用と転送は、限定的な使用（Limited Use）の要件を含め、[Google APIサービスのユーザーデータに関するポリシー](${PAGES.googleUserData})に従います。

## 2. ウェブサイトのCookie、アクセス解析、広告

ウェブサイトのCookieはログインセッションを、ブラウザのローカルストレージは言語、テーマ、表示の設定を保存します。ほかに二つのCookieがあります。${OPERATOR.visitorCookie} はランダムな訪問者識別子、${OPERATOR.regionCookie} は訪問元の地域です。これらは、訪問者を機能の実験（A/Bテスト）に振り分けることと、広告を読み込むかどうかを決めることだけに使い、本人を特定するデータは含みません。

**Google Analytics** は、設定されている場所でのみ動作します。ログイン後は本サービス独自のユーザーIDと結び付けられ、Googleの識別子と結び付けられることはありません。詳しくは[Googleのプライバシーポリシー](${PAGES.googlePrivacy})と[パートナーサイトのデータのGoogleによる使用](${PAGES.googlePartnerSites})をご覧ください。[Google Analyticsオプトアウトアドオン](${PAGES.analyticsOptOut})を導入することもできます。

**Google AdSense** の広告は、ホームページのサイドバーと、一部のシナリオ詳細ページやシナリオ一覧に、対応するすべての言語で表示されます。パーソナライズ広告は[Googleの広告設定](${PAGES.googleAdSettings})で管理でき、[AboutAds](${PAGES.aboutAds})でオプトアウトできます。[Googleの広告技術](${PAGES.googleAds})についての説明もあります。

法律であらかじめ同意を得ることが求められている場合、このポリシーがその同意に代わることはありません。

## 3. データを処理する事業者

インフラ、データベース、ファイル保存、メール、セキュリティの各事業者が、当方のためにデータを処理します。**Cloudflare** は、ウェブサイトとAPIのインフラ、メール、AIへのリクエストのゲートウェイを提供しています。外部ログインを使う場合は、その提供元（Google、GitHub、Apple、Discord、Xなど）も自らのポリシーに従ってデータを処理します。

AI翻訳と言語の判定が有効な場合、対象のテキストとその言語パラメーターは、Cloudflare AI Gatewayを経由して、当方が設定したOpenAIのサービスまたはMicrosoft Azure OpenAIのサービスに送られます。[Cloudflare](${PAGES.cloudflare})、[OpenAI](${PAGES.openAi})、[Microsoft](${PAGES.microsoft})のプライバシーのページをご覧ください。

埋め込まれた動画、画像、その他の外部コンテンツについては、ブラウザが外部サイトに直接接続します。

法律で求められる場合には、データを開示することもあります。

## 4. 連合

本サービスはActivityPubを通じてほかのサーバーとつながっています。機能と公開範囲に応じて、公開のアカウント識別子、プロフィール、該当する投稿、フォローや交流の記録が、関係するリモートサーバーに送られます。公開範囲を限定した投稿も、受け取る人のサーバーには送られ、エンドツーエンドの暗号化は行われません。いったん届いた複製を当方が取り戻すことはできません。

## 5. 保存期間と保存場所

個人データは、このポリシーに記した目的、安全の確保、紛争への対応、法的義務の履行に必要な間だけ保存し、その後は削除または匿名化します。

アカウント、コミュニティの内容、交流の記録は、**Amazon Web Services** が米国で運用するデータベースに保存されます。アップロードされたファイルは **Cloudflare** が保存し、配信します。そのため、データがお住まいの国の外で処理されることがあります。[Amazon Web Services](${PAGES.amazon})と[Cloudflare](${PAGES.cloudflare})のプライバシーのページをご覧ください。質問の宛先は ${OPERATOR.contactAddress} です。

## 6. あなたの権利

変更できるプロフィールの項目は、アカウント設定で自分で変更できます。自分の投稿は、編集も削除もできます。

データの閲覧、写しの取得、訂正、削除、アカウントの閉鎖、同意の撤回、処理の制限、処理への異議については、[${OPERATOR.contactAddress}](mailto:${OPERATOR.contactAddress}) までご連絡ください。アカウントの所有者であることの証明をお願いする場合がありますが、パスワードを尋ねることは決してありません。監督機関に苦情を申し立てる権利もあります。

## 7. 安全対策と未成年者

合理的な技術的、組織的対策によってデータを保護しますが、完全に安全なシステムはありません。事故が起きた場合は影響を抑える措置をとり、法律に従って、影響を受ける方と関係当局に通知します。

14歳未満の方、またはお住まいの地域で単独で同意できる年齢に達していない方は、適用される保護者の同意なしに、個人データを提供したりアカウントを作成したりしないでください。

## 8. このポリシーの変更

このポリシーを変更したときは、このページに掲載し、冒頭の日付を改めます。
`,
  ko: `# 개인정보 처리방침

최종 업데이트: 2026년 11월 17일

이 방침은 ${OPERATOR.tradingName}(이하 ‘저희’)에서 ${OPERATOR.domain} 커뮤니티를 운영하며 개인정보를 어떻게 다루는지 설명합니다. 개인정보에 관해 궁금한 점이 있거나 개인정보 보호법에 따른 권리를 행사하려면 [${OPERATOR.contactAddress}](mailto:${OPERATOR.contactAddress}) 주소로 연락해 주세요.

## 1. 다루는 정보와 그 목적

- **계정**: 사용자 ID, 사용자명, 닉네임, 아바타, 이메일 주소, 비밀번호 검증용 데이터, 로그인 세션, 인증 토큰. 가입, 로그인, 계정 복구, 보안에 사용합니다. 외부 서비스로 로그인하면 회원님이 허용한 식별자, 이메일 주소, 프로필과 필요한 인가 토큰을 받습니다. 그 서비스의 비밀번호는 저희에게 전달되지 않습니다.
- **콘텐츠와 교류**: 회원님이 올린 콘텐츠와 다른 사람과 교류한 기록. 커뮤니티 기능을 제공하는 데 사용합니다. 공개 프로필과 공개 콘텐츠는 검색 엔진을 포함해 누구나 볼 수 있습니다. 그 밖의 기록을 누가 볼 수 있는지는 기능과 설정에 따라 정해집니다. 이메일 주소와 로그인 정보는 공개 프로필에 절대 포함되지 않습니다.
- **기기, 네트워크, 활동 기록**: 서비스를 운영하고 악용을 막는 데 사용합니다.
- **저희에게 보낸 메시지**: 피드백, 신고, 요청. 처리하고 답변하는 데 사용합니다. 피드백 기능으로 보낸 내용은 GitHub에 게시되므로 공개됩니다.

공개 콘텐츠는 계정 없이도 읽을 수 있습니다. 계정이 필요한 기능을 쓰려면 이메일 주소가 필요합니다. 공개 게시물과 업로드하는 파일에는 개인정보를 넣지 말아 주세요.

## 1.1 Google 로그인으로 얻는 정보

Google 로그인(Google One Tap 포함)으로 얻은 정보에 대해 다음을 약속합니다.

- **범위**: 저희가 요청하는 범위는 **openid, email, profile** 뿐입니다. Google은 계정 식별자, 이메일 주소, 이메일 인증 여부, 이름, 사진을 돌려줍니다.
- **용도**: 계정 식별자는 회원님의 계정을 알아보고 로그인하는 데 사용합니다. 이메일 주소와 인증 여부는 가입, 계정 복구, 보안에 사용합니다. 이름과 사진은 처음 닉네임과 아바타가 되며 설정에서 바꿀 수 있습니다. 닉네임과 아바타는 공개되고 연합을 통해 원격 서버에도 전달됩니다(4절 참조). 이메일 주소, Google 식별자, 토큰은 절대 공개되지 않습니다.
- **보관과 접근**: 정보는 5절에서 설명하는 데이터베이스에 보관합니다. 인증 서비스는 Google이 돌려준 액세스 토큰, 리프레시 토큰, ID 토큰을 허용된 범위 및 만료 시각과 함께 저장할 수 있습니다. 서비스 운영에 필요한 시스템과 담당자만 접근할 수 있습니다.
- **하지 않는 일**: 이 정보를 판매하지 않고, 광고 타기팅, AI 번역, 모델 학습에 사용하지 않으며, 그런 목적으로 누구에게도 제공하지 않습니다.
- **보관 기간과 삭제**: 법률에서 더 오래 보관하도록 요구하지 않는 한, 계정이 폐쇄될 때까지 정보를 보관합니다. 그 전에 삭제를 원하면 [${OPERATOR.contactAddress}](mailto:${OPERATOR.contactAddress}) 주소로 연락해 주세요.
- **접근 권한 철회**: Google 계정의 [연결된 앱 페이지](${PAGES.googleConnections})에서 언제든지 저희의 접근 권한을 철회할 수 있습니다.

Google API에서 받은 정보의 사용과 전송은 제한적 사용(Limited Use) 요건을 포함해 [Google API 서비스 사용자 데이터 정책](${PAGES.googleUserData})을 따릅니다.

## 2. 웹사이트의 쿠키, 통계, 광고

웹사이트의 쿠키에는 로그인 세션이, 브라우저의 로컬 저장소에는 언어, 테마, 화면 설정이 저장됩니다. 쿠키가 두 가지 더 있습니다. ${OPERATOR.visitorCookie} 쿠키는 무작위 방문자 식별자이고, ${OPERATOR.regionCookie} 쿠키는 방문한 지역입니다. 이 둘은 방문자를 기능 실험(A/B 테스트)에 나누고 광고를 불러올지 정하는 데에만 쓰이며, 신원 정보를 담지 않습니다.

**Google Analytics** 도구는 설정된 곳에서만 작동합니다. 로그인한 뒤에는 이 서비스의 자체 사용자 ID와 연결되며, Google 식별자와는 절대 연결되지 않습니다. 자세한 내용은 [Google 개인정보처리방침](${PAGES.googlePrivacy})과 [Google이 파트너 사이트의 데이터를 사용하는 방법](${PAGES.googlePartnerSites})에서 볼 수 있으며, [Google Analytics 차단 부가기능](${PAGES.analyticsOptOut})을 설치할 수도 있습니다.

**Google AdSense** 광고는 지원하는 모든 언어에서 홈페이지 사이드바와 일부 시나리오 상세 페이지 및 시나리오 목록에 표시됩니다. [Google 광고 설정](${PAGES.googleAdSettings})에서 맞춤 광고를 관리하고, [AboutAds](${PAGES.aboutAds})에서 수신을 거부하고, [Google의 광고 기술](${PAGES.googleAds})에 대해 알아볼 수 있습니다.

법률에서 사전 동의를 요구하는 경우, 이 방침이 그 동의를 대신하지 않습니다.

## 3. 정보를 처리하는 다른 업체

인프라, 데이터베이스, 파일 저장, 이메일, 보안 서비스를 제공하는 업체가 저희를 위해 정보를 처리합니다. **Cloudflare** 업체는 웹사이트와 API의 인프라, 이메일, AI 요청용 게이트웨이를 제공합니다. 외부 로그인을 사용하면 해당 제공 업체(예: Google, GitHub, Apple, Discord, X)도 자체 방침에 따라 정보를 처리합니다.

AI 번역과 언어 감지가 켜져 있으면 해당 텍스트와 언어 매개변수가 Cloudflare AI Gateway를 거쳐 저희가 설정한 OpenAI 서비스 또는 Microsoft Azure OpenAI 서비스로 전달됩니다. [Cloudflare](${PAGES.cloudflare}), [OpenAI](${PAGES.openAi}), [Microsoft](${PAGES.microsoft})의 개인정보 페이지를 참조하세요.

삽입된 동영상, 이미지, 그 밖의 외부 콘텐츠는 브라우저가 외부 사이트에 직접 연결해 불러옵니다.

법률에서 요구하는 경우에도 정보를 제공합니다.

## 4. 연합

이 서비스는 ActivityPub을 통해 다른 서버와 연결되어 있습니다. 기능과 공개 범위에 따라 공개 계정 식별자, 프로필, 해당 게시물, 팔로우와 교류 기록이 관련 원격 서버로 전달됩니다. 공개 범위를 제한한 게시물도 받는 사람의 서버로 전달되며 종단 간 암호화는 적용되지 않습니다. 이미 전달된 사본은 저희가 회수할 수 없습니다.

## 5. 보관 기간과 장소

개인정보는 이 방침에 적은 목적, 보안, 분쟁 처리, 법적 의무 이행에 필요한 기간에만 보관하며, 그 뒤에는 삭제하거나 익명으로 처리합니다.

계정, 커뮤니티 콘텐츠, 교류 기록은 **Amazon Web Services** 업체가 미국에서 운영하는 데이터베이스에 보관됩니다. 업로드한 파일은 **Cloudflare** 업체가 저장하고 전송합니다. 따라서 정보가 거주 국가 밖에서 처리될 수 있습니다. [Amazon Web Services](${PAGES.amazon})와 [Cloudflare](${PAGES.cloudflare})의 개인정보 페이지를 참조하세요. 문의할 주소는 ${OPERATOR.contactAddress} 입니다.

## 6. 회원님의 권리

변경할 수 있는 프로필 항목은 계정 설정에서 직접 바꿀 수 있고, 자신이 올린 콘텐츠는 수정하거나 삭제할 수 있습니다.

정보 열람, 사본 제공, 정정, 삭제, 계정 폐쇄, 동의 철회, 처리 제한, 처리 거부를 원하면 [${OPERATOR.contactAddress}](mailto:${OPERATOR.contactAddress}) 주소로 연락해 주세요. 계정 소유자임을 증명해 달라고 요청할 수 있지만 비밀번호는 절대 묻지 않습니다. 감독 기관에 민원을 제기할 권리도 있습니다.

## 7. 보안과 미성년자

합리적인 기술적·관리적 조치로 정보를 보호하지만 완전히 안전한 시스템은 없습니다. 사고가 발생하면 영향을 줄이는 조치를 하고, 법률에 따라 영향을 받는 분과 관계 기관에 알립니다.

만 14세 미만이거나 거주 지역에서 스스로 동의할 수 있는 나이에 이르지 않았다면, 해당하는 보호자의 동의 없이 개인정보를 제공하거나 계정을 만들지 마세요.

## 8. 방침의 변경

이 방침이 바뀌면 이 페이지에 게시하고 맨 위의 날짜를 갱신합니다.
`,
};
