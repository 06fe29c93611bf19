import { OPERATOR } from '@/platform/config';

export const copyrightContent = {
  zh: `# 版权投诉须知

## 我们如何处理侵权投诉

Orvanel 尊重他人的知识产权，也要求用户同样尊重。凡是收到的侵权投诉，我们都会答复。

我们可以酌情采取以下措施：从网站上移除相关内容或停止对它的访问，禁止相关用户传输或存储该内容，或撤销该用户使用本应用的许可。

采取上述措施时，我们会联系存储或传输该内容的用户，让对方有机会提交反通知。我们处理的每一份投诉都会留下记录。

## 谁可以投诉，投诉寄往何处

著作权人、其授权的代理人，以及专有权利的持有人，都可以通过电子邮件提交书面投诉，请寄至：${OPERATOR.copyrightAddress}

## 投诉通知应包含的内容

投诉须为书面通知，并以电子邮件发送。如果通知中有重大不实陈述，你可能要为由此造成的损失承担责任。若不确定相关内容是否侵权，请先咨询律师。请按以下清单撰写通知：

- 指明被侵权的作品；作品较多时，可以提供一份有代表性的清单。
- 指明要求移除或停止访问的侵权内容，以及指向它的引用或链接。每一项都要单独列出，并提供足以找到它的信息；有网址的，至少要写明它在本站的网址。
- 提供你的电子邮箱、电话号码和通信地址。
- 将以下两项声明抄入通知：
  - 「我善意地相信，上述内容的使用未经著作权人、其代理人或法律许可。」
  - 「我宣誓，本通知所述内容准确无误，且我是相关权利的所有人，或有权代表所有人行事；如有虚假，愿承担伪证罪的责任。」
- 写明你的法定全名，并附上电子签名或手写签名。
- 将完成的通知寄至：${OPERATOR.copyrightAddress}

## 如何提交反通知

如果你发布的内容被移除或停止访问，而你认为这是出于错误或误认，可以提交反通知。除非投诉人先行告知已对你提起诉讼，我们会在收到反通知后的 10 至 14 个工作日内恢复该内容。同样请注意：重大不实陈述可能使你承担责任；若不确定，请先咨询律师。反通知应包含以下内容：

- 指明被移除或停止访问的内容，以及它此前出现的位置。
- 宣誓声明该内容是因误认或错误而被移除，如有虚假，愿承担伪证罪的责任。
- 将以下两项声明抄入反通知：
  - 「我宣誓，我善意地相信该内容是因错误或误认而被移除或停止访问的（例如该内容并非投诉所指的作品，或其使用已获得授权或为法律所允许）；如有虚假，愿承担伪证罪的责任。」
  - 「我接受我居住地法院的管辖；如果我居住在中国境外，则接受 Orvanel 运营方所在的任何司法辖区的管辖。我也接受投诉人或其代理人送达的法律文书。」
- 写明你的法定全名，并附上签名。
- 将完成的反通知寄至：${OPERATOR.copyrightAddress}

## 提交反通知之后

我们会审阅反通知，如有不清楚之处，会通过电子邮件请你补充。完整有效的反通知会转交给投诉人。除非投诉人先行告知已对反通知的提交者提起诉讼，我们会在收到反通知后的 10 至 14 个工作日内恢复被移除或停止访问的内容。

本页提供的是一般性信息，不构成法律意见。

${OPERATOR.domain} 保留修改、更新本须知以及对其作出最终解释的权利。
`,
  en: `# Copyright complaints

## How we treat claims of infringement

Orvanel respects the intellectual property of others and expects its users to do the same. We answer every complaint about infringement.

At our discretion we may remove the content from the site or disable access to it, bar the user from transmitting or storing it, or withdraw the user's permission to use the app.

When we take such a measure, we contact the user who stored or transmitted the content, so that they can send a counter-notice. We keep a record of every complaint we handle.

## Who may complain, and where to

The owner of a copyright, an agent authorized by the owner, or the holder of an exclusive right may send a written complaint by e-mail to: ${OPERATOR.copyrightAddress}

## What a complaint must contain

A complaint is a written notice sent by e-mail. Whoever makes materially false claims in it may be liable for the damage they cause. If you are not sure whether the material infringes your copyright, please consult a lawyer first. Please follow this list:

- Name the work that is infringed or, if there are several, give a representative list of them.
- Name the infringing material that is to be removed or disabled, and any reference or link to it. List every item separately, with enough detail for us to find it: at least its address on the site, where it has one.
- Give your e-mail address, telephone number and postal address.
- Copy these two statements into the notice:
  - “I believe in good faith that the use of the material described above is not authorized by the copyright owner, the owner's agent or the law.”
  - “I swear, under penalty of perjury, that this notice is accurate and that I own the right concerned or am authorized to act for its owner.”
- Give your full legal name, with an electronic or handwritten signature.
- Send the finished notice to: ${OPERATOR.copyrightAddress}

## How to send a counter-notice

If content that you posted was removed or disabled and you think that this was an error, you may send a counter-notice. We restore the content within 10 to 14 business days after your counter-notice, unless the complainant first reports that a legal action against you has been filed. Here, too, materially false claims may make you liable, and if you are not sure, please consult a lawyer first. The counter-notice must contain the following:

- Name what was removed or disabled, and where it was shown before.
- Declare under oath, on pain of perjury, that the material was misidentified or removed in error.
- Copy these two statements into the counter-notice:
  - “I swear, under penalty of perjury, that I believe in good faith that the material was removed or disabled by error or misidentification (for instance because it is not the work that the complaint means, or because its use is licensed or allowed by law).”
  - “I accept the jurisdiction of the court where I live or, if I live outside China, of any judicial district in which the operator of Orvanel may be found, and I accept service of process from the complainant or the complainant's agent.”
- Give your full legal name and your signature.
- Send the finished counter-notice to: ${OPERATOR.copyrightAddress}

## What follows a counter-notice

We review the counter-notice and ask by e-mail for more where something is unclear. A complete and valid counter-notice is forwarded to the complainant. We restore the removed or disabled content within 10 to 14 business days after the counter-notice, unless the complainant first reports that a legal action against its sender has been filed.

This page is general information and no legal advice.

${OPERATOR.domain} reserves the right to amend and update this notice and to interpret it finally.
`,
  ja: `# 著作権侵害の申し立て

## 侵害の申し立てへの対応

Orvanelは他者の知的財産権を尊重し、利用者にも同じことを求めます。侵害の申し立てには必ずお返事します。

当方の判断により、該当する内容をサイトから削除するか閲覧できなくすること、利用者によるその内容の送信や保存を禁止すること、利用者に与えたアプリの使用許可を取り消すことがあります。

こうした措置をとるときは、その内容を保存または送信した利用者に連絡し、異議を申し立てられるようにします。対応した申し立てはすべて記録します。

## 申し立てができる方と送り先

著作権者、その正当な代理人、または独占的な権利を持つ方は、書面による申し立てを次の宛先にメールでお送りください：${OPERATOR.copyrightAddress}

## 申し立てに必要な内容

申し立ては、メールで送る書面の通知によって行います。重要な点で虚偽の主張をした場合は、それによって生じた損害の責任を負うことがあります。侵害にあたるかどうか確信が持てないときは、先に弁護士に相談してください。通知は次の項目に沿って作成してください。

- 侵害された著作物を示してください。複数ある場合は、代表的なものの一覧でもかまいません。
- 削除または閲覧の停止を求める侵害内容と、それを指す言及やリンクを示してください。一つずつ分けて挙げ、当方が見つけられるだけの情報を添えてください。サイト上のアドレスがあるものは、少なくともそのアドレスが必要です。
- あなたのメールアドレス、電話番号、住所を記載してください。
- 次の二つの文を通知に書き写してください。
  - 「私は、上記の内容の使用が著作権者、その代理人または法律によって許可されていないものと誠実に信じています。」
  - 「私は、この通知が正確であること、および私が当該権利の所有者であるか、所有者に代わって行動する権限を持つことを、偽証罪に問われうることを承知のうえで宣誓します。」
- 法律上の氏名を省略せずに記載し、電子署名または手書きの署名を添えてください。
- 完成した通知を次の宛先に送ってください：${OPERATOR.copyrightAddress}

## 異議を申し立てるには

あなたが投稿した内容が削除または閲覧停止になり、それが誤りだと考える場合は、異議を申し立てる通知を送ることができます。申立人があなたに対して訴えを起こしたと先に知らせてこない限り、異議の通知を受けてから10～14営業日以内に内容を元に戻します。この場合も、重要な点で虚偽の主張をすると責任を負うことがあります。確信が持てないときは、先に弁護士に相談してください。異議の通知には次の内容が必要です。

- 削除または閲覧停止になった内容と、それが以前表示されていた場所を示してください。
- その内容が誤認または手違いによって削除されたことを、偽証罪に問われうることを承知のうえで宣誓してください。
- 次の二つの文を異議の通知に書き写してください。
  - 「私は、当該内容が誤りまたは誤認によって削除または閲覧停止になったもの（たとえば、申し立ての対象となった著作物ではない場合や、その使用が許諾されているか法律で認められている場合）と誠実に信じていることを、偽証罪に問われうることを承知のうえで宣誓します。」
  - 「私は、私の居住地の裁判所の管轄に、中国国外に居住している場合はOrvanelの運営者が所在するいずれかの司法管轄区の管轄に同意し、申立人またはその代理人による訴状等の送達を受け入れます。」
- 法律上の氏名を省略せずに記載し、署名を添えてください。
- 完成した異議の通知を次の宛先に送ってください：${OPERATOR.copyrightAddress}

## 異議の申し立ての後

異議の通知を確認し、不明な点があればメールで追加の情報をお願いします。不備のない有効な通知は申立人に転送します。申立人が通知の送り主に対して訴えを起こしたと先に知らせてこない限り、異議の通知を受けてから10～14営業日以内に、削除または閲覧停止になった内容を元に戻します。

このページは一般的な情報であり、法律上の助言ではありません。

${OPERATOR.domain} は、この案内を変更、更新し、最終的に解釈する権利を留保します。
`,
  ko: `# 저작권 침해 신고 안내

## 침해 신고를 처리하는 방침

Orvanel은 다른 사람의 지식재산권을 존중하며, 이용자에게도 같은 태도를 요청합니다. 침해 신고에는 빠짐없이 답변합니다.

저희는 재량에 따라 해당 콘텐츠를 사이트에서 삭제하거나 접근을 차단하고, 이용자가 그 콘텐츠를 전송하거나 저장하지 못하게 하거나, 이용자의 앱 사용 허가를 철회할 수 있습니다.

이러한 조치를 할 때에는 해당 콘텐츠를 저장하거나 전송한 이용자에게 연락해 이의를 제기할 수 있게 합니다. 처리한 신고는 모두 기록으로 남깁니다.

## 신고할 수 있는 사람과 보낼 곳

저작권자, 저작권자가 권한을 준 대리인, 또는 독점적 권리를 가진 사람은 서면 신고를 다음 주소에 이메일로 보낼 수 있습니다: ${OPERATOR.copyrightAddress}

## 신고에 담아야 할 내용

신고는 이메일로 보내는 서면 통지로 합니다. 중요한 사항을 거짓으로 주장하면 그로 인한 손해에 책임을 질 수 있습니다. 침해인지 확실하지 않다면 먼저 변호사와 상담해 주세요. 통지는 다음 목록에 따라 작성해 주세요.

- 침해된 저작물을 밝혀 주세요. 여러 개라면 대표적인 저작물의 목록도 괜찮습니다.
- 삭제하거나 접근을 차단할 침해 콘텐츠와 이를 가리키는 언급이나 링크를 밝혀 주세요. 항목마다 따로 적고, 저희가 찾을 수 있을 만큼 자세한 정보를 붙여 주세요. 사이트 안에 주소가 있다면 적어도 그 주소는 적어야 합니다.
- 본인의 이메일 주소, 전화번호, 우편 주소를 적어 주세요.
- 다음 두 문장을 통지에 그대로 옮겨 적어 주세요.
  - “본인은 위에 적은 콘텐츠의 사용이 저작권자, 그 대리인 또는 법률에 의해 허락되지 않았다고 선의로 믿습니다.”
  - “본인은 이 통지가 정확하며 본인이 해당 권리의 소유자이거나 소유자를 대신할 권한이 있음을, 거짓일 경우 위증죄의 처벌을 받을 것을 알고 선서합니다.”
- 법적 성명을 모두 적고 전자 서명이나 자필 서명을 해 주세요.
- 완성한 통지를 다음 주소로 보내 주세요: ${OPERATOR.copyrightAddress}

## 이의를 제기하려면

본인이 올린 콘텐츠가 삭제되거나 차단되었고 그것이 착오라고 생각한다면 이의 통지를 보낼 수 있습니다. 신고인이 본인을 상대로 소송을 제기했다고 먼저 알려 오지 않는 한, 이의 통지를 받은 뒤 10~14영업일 안에 콘텐츠를 복원합니다. 이때에도 중요한 사항을 거짓으로 주장하면 책임을 질 수 있으며, 확실하지 않다면 먼저 변호사와 상담해 주세요. 이의 통지에는 다음 내용이 필요합니다.

- 삭제되거나 차단된 콘텐츠와 그것이 이전에 표시되던 위치를 밝혀 주세요.
- 해당 콘텐츠가 오인되었거나 착오로 삭제되었음을, 거짓일 경우 위증죄의 처벌을 받을 것을 알고 선서해 주세요.
- 다음 두 문장을 이의 통지에 그대로 옮겨 적어 주세요.
  - “본인은 해당 콘텐츠가 착오나 오인으로 삭제되거나 차단되었다고(예를 들어 신고에서 말하는 저작물이 아니거나, 사용을 허락받았거나 법률이 허용하는 경우) 선의로 믿고 있음을, 거짓일 경우 위증죄의 처벌을 받을 것을 알고 선서합니다.”
  - “본인은 거주지 법원의 관할에, 중국 밖에 거주하는 경우에는 Orvanel 운영자가 소재하는 모든 사법 관할구역의 관할에 동의하며, 신고인 또는 그 대리인의 소송 서류 송달을 받아들입니다.”
- 법적 성명을 모두 적고 서명해 주세요.
- 완성한 이의 통지를 다음 주소로 보내 주세요: ${OPERATOR.copyrightAddress}

## 이의를 제기한 다음

저희는 이의 통지를 검토하고, 분명하지 않은 점이 있으면 이메일로 추가 정보를 요청합니다. 빠짐없고 유효한 이의 통지는 신고인에게 전달합니다. 신고인이 통지를 보낸 사람을 상대로 소송을 제기했다고 먼저 알려 오지 않는 한, 이의 통지를 받은 뒤 10~14영업일 안에 삭제되거나 차단된 콘텐츠를 복원합니다.

이 페이지는 일반적인 정보이며 법률 자문이 아닙니다.

${OPERATOR.domain} 운영자는 이 안내를 수정하고 갱신하며 최종적으로 해석할 권리를 보유합니다.
`,
};
