/*
 * Holds the community guidelines as four Markdown strings, one for each language that
 * pickNoticeContent can choose. The contact address is the one value taken from the config, and it
 * is filled in when the module loads. MARKDOWN_NOTICES then hands the strings out under the slug
 * rule, and the terms of service count these guidelines among the rules that bind users, so a
 * change here also changes what users agree to.
 */
import { OPERATOR } from '@/platform/config';

/**
 * The text starts at the left margin because a template literal keeps leading spaces, and Markdown
 * turns a paragraph indented by four of them into a code block. The lists use hyphens, so the
 * search for a line break followed by a number, a dot and a space finds no match and the text
 * comes out of pickNoticeContent unchanged; items rewritten as "1. " and "2. " would each get an
 * extra line break before them. The community's name is typed into the sentences, so a new name in
 * the config would not reach them. A backtick in the wording would need a backslash, or it would
 * end the string.
 */
export const ruleContent = {
  zh: `# 社区规范

## Orvanel 社区的基本原则

- 价值：成员贡献有价值的内容，让社区变得更好，也从中有所收获。
- 尊重：尊重他人的隐私、个人空间和自由表达等权利，也尊重社区乐于分享、互相帮助、开放包容的氛围。

## 共同建设社区

Orvanel 的内容由成员共同撰写和维护，欢迎每一位成员参与。

每一位成员都可以：

- 发布模组：上传自己的作品，或为其他模组创建词条。
- 撰写评价：为读过或玩过的模组写下评价。
- 撰写文章：围绕各类模组写下你的文章。评价请写在评价区，因为只有评价才带有星级评分。

## 维护社区氛围

Orvanel 欢迎自由表达，对模组的赞美和批评同样欢迎，但不接受人身攻击和辱骂。

社区不欢迎以下言行：

针对任何人群的歧视或仇恨言论。

骚扰他人，以及其他侵犯他人人身权利的行为。

危害社区或网站安全的行为，包括：

- 挑动群体之间的对立和争吵；
- 破坏模组评分的公正，例如操纵分数、养号刷分、操纵评论、拉人点赞或举报、批量发布内容；
- 发布广告或垃圾信息；
- 发布激进的政治或意识形态内容。

如果你在 Orvanel 遇到这类内容，请写信告诉我们：${OPERATOR.contactAddress}
`,
  en: `# Community guidelines

## The basic principles of the Orvanel community

- Value: members contribute worthwhile content, make the community better, and gain from it themselves.
- Respect: members respect the rights of others, such as privacy, personal space and free expression, and the community's climate of sharing, mutual help, openness and tolerance.

## Running the community together

The content of Orvanel is written and looked after by its members, and everybody is invited to take part.

Every member can do the following:

- Add scenarios: upload your own works, or create entries for other scenarios.
- Write reviews: say what you think of the scenarios that you have read or played.
- Write articles: about scenarios of every kind. Please post reviews in the review section, because only reviews carry star ratings.

## Keeping the community's climate

Orvanel welcomes free expression, and praise and criticism of scenarios alike, but no personal attacks or abuse.

The community does not welcome the following:

Discriminatory or hateful speech against any group of people.

Harassment and other violations of personal rights.

Conduct that harms the community or the security of the site, including:

- stirring up quarrels between groups;
- undermining the fairness of scenario ratings, for instance by manipulated scores, accounts or comments, solicited reactions or reports, or mass posting;
- advertising or spam;
- radical political or ideological content.

If you come across such content on Orvanel, please write to us: ${OPERATOR.contactAddress}
`,
  ja: `# コミュニティルール

## Orvanelコミュニティの基本原則

- 価値：メンバーは価値のある内容を寄せてコミュニティをより良くし、自らもそこから得るものがあります。
- 尊重：プライバシー、個人の領域、表現の自由といった他者の権利を尊重し、分かち合い、助け合い、開かれていて寛容なコミュニティの雰囲気を大切にします。

## コミュニティをともに作る

Orvanelの内容は、メンバーが一緒に書き、管理しています。どなたでもぜひご参加ください。

メンバーなら誰でも、次のことができます。

- シナリオの追加：自分の作品をアップロードしたり、ほかのシナリオの項目を作成したりできます。
- 評価の投稿：読んだり遊んだりしたシナリオの評価を書けます。
- 記事の執筆：さまざまなシナリオについて記事を書けます。星による採点が付くのは評価だけなので、評価は評価欄に投稿してください。

## コミュニティの雰囲気を守る

Orvanelは自由な表現を歓迎します。シナリオへの称賛も批判も同じように歓迎しますが、個人攻撃や暴言は認めません。

コミュニティでは、次のような言動を歓迎しません。

特定の人々の集団に対する差別的な発言や憎悪をあおる発言。

嫌がらせなど、他者の人格的な権利を侵害する行為。

コミュニティやサイトの安全を損なう行為。これには次のものが含まれます。

- 集団どうしの対立をあおること
- スコア、アカウント、コメントの操作、リアクションや通報の呼びかけ、大量投稿などによって、シナリオの評価の公正さを損なうこと
- 広告やスパムを投稿すること
- 過激な政治的、思想的内容を投稿すること

Orvanelでこのような内容を見かけたら、メールでお知らせください：${OPERATOR.contactAddress}
`,
  ko: `# 커뮤니티 규칙

## Orvanel 커뮤니티의 기본 원칙

- 가치: 멤버는 가치 있는 콘텐츠로 커뮤니티를 더 좋게 만들고, 스스로도 그 안에서 얻어 갑니다.
- 존중: 사생활, 개인의 영역, 표현의 자유 같은 다른 사람의 권리를 존중하고, 나누고 서로 도우며 열려 있고 너그러운 커뮤니티의 분위기를 존중합니다.

## 함께 만드는 커뮤니티

Orvanel의 콘텐츠는 멤버들이 함께 쓰고 관리합니다. 누구든지 참여해 주세요.

모든 멤버는 다음과 같은 일을 할 수 있습니다.

- 시나리오 추가: 직접 만든 작품을 올리거나 다른 시나리오의 항목을 만들 수 있습니다.
- 평가 작성: 읽거나 플레이한 시나리오에 대한 평가를 쓸 수 있습니다.
- 글 작성: 여러 시나리오에 관한 글을 쓸 수 있습니다. 별점은 평가에만 붙으므로 평가는 평가란에 남겨 주세요.

## 커뮤니티 분위기 지키기

Orvanel은 자유로운 표현을 환영하며, 시나리오에 대한 칭찬도 비판도 똑같이 환영합니다. 그러나 인신공격과 욕설은 받아들이지 않습니다.

커뮤니티에서는 다음과 같은 언행을 환영하지 않습니다.

특정 집단의 사람들을 향한 차별이나 혐오 발언.

괴롭힘을 비롯해 다른 사람의 인격권을 침해하는 행위.

커뮤니티나 사이트의 안전을 해치는 행위. 다음이 포함됩니다.

- 집단 사이의 다툼을 부추기는 행위
- 점수·계정·댓글 조작, 반응이나 신고 유도, 대량 게시 등으로 시나리오 평가의 공정성을 해치는 행위
- 광고나 스팸을 올리는 행위
- 과격한 정치적·이념적 콘텐츠를 올리는 행위

Orvanel에서 이런 콘텐츠를 발견하면 이메일로 알려 주세요: ${OPERATOR.contactAddress}
`,
};
