/**
 * Holds the terms of service as four Markdown strings without placeholders, so names in them
 * change only by hand. This is the text that CLAUSE_GAP works on: a line break before "2. " at the
 * left margin is doubled, which makes the clauses separate paragraphs, while "   2. " in section 9
 * stays as it is because spaces follow the break. Those indents also carry the nesting: three
 * spaces put an item inside a clause, six put a bullet inside that item. Section 7 refers to
 * section 8 by number, so renumbering touches the reference in each language.
 */
export const termsContent = {
  zh: `# Orvanel 使用协议与条款

欢迎使用 Orvanel。本协议是你与 Orvanel 之间的共同约定，以开放、互相尊重和保护各方权利为指导原则，并可能随时修改。请仔细阅读，尤其是限制 Orvanel 责任或限制你权利的条款。

使用本服务即表示你接受本协议的全部条款。如果你不同意其中任何一条，则不得使用本服务。如果你不同意日后的修改，请停止使用；继续使用即表示你接受修改后的条款。

## 1、服务的提供与协议的效力

1. 本服务由 Orvanel岚屿轻歌网站的运营方（以下称「Orvanel」）通过其网站和移动客户端提供。Orvanel 有权随时修改本协议；修改后的协议一经在网站上公布，即取代原协议。完成注册即表示你成为受本协议约束的用户。请你不时查看最新版本。如果你代表某个组织使用本服务，则同时代表该组织接受本协议，并确认你有权这样做。
2. Orvanel 针对某项服务公布的规则是本协议的组成部分，与本协议具有同等效力。社区规范、评分规则以及各项公告和使用说明都属于此类规则。某项服务的规则与本协议不一致时，该项服务适用其规则。
3. 你应当合法、合理地使用本服务。否则，Orvanel 有权暂停或终止向你提供服务。Orvanel 有权随时收回账号。合理使用尤其要求你不给服务造成过度负担，不以损害他人的方式使用服务，也不规避 Orvanel 对你采取的措施。是否采取措施以及采取何种措施，取决于违规行为的严重程度。

## 2、服务内容与限制

1. 本协议适用于 Orvanel 提供的各项服务，包括模组评价、模组的投稿与下载、帖子，以及跑团记录的上传。除非另有说明，今后增加的新功能同样适用本协议。使用服务所需的设备和网络连接由你自行准备，费用由你承担。Orvanel 可以只向部分用户提供某项功能，或先行试用。
2. 本服务按现状提供。除法律另有规定外，Orvanel 不对服务作任何明示或默示的保证，也不对服务的中断、延误或错误承担责任；对于用户数据和个性化设置的丢失或未能保存，同样不承担责任。对你重要的内容，请自行保留副本。服务中可能有指向其他网站的链接；Orvanel 无法控制这些网站，也不对其内容、商品或服务负责。
3. Orvanel 可以对服务的使用设定限制，并可随时更改而无须通知，例如发布的内容保留多久、一定期间内可使用服务的次数，以及每次使用的最长时间。超出限制的使用可能会被拒绝或延后处理，超出保留期限的内容可能会被删除。Orvanel 不对因此未能保留的内容承担责任。

## 3、注册

1. 你应当按照中华人民共和国法律的要求，在注册时提供真实、准确、完整的资料（例如电子邮箱、密码、名称、手机号码等），并在资料变更时及时更新。因资料不真实、不准确、不完整或未及时更新而产生的后果由你承担，例如无法找回账号。请使用你能够收信的电子邮箱。
2. 如果你的注册资料含有不当内容，或 Orvanel 有理由怀疑账号由程序自动操作或出于恶意使用，Orvanel 有权不经通知暂停或关闭该账号。不当内容包括违法的、使人误解你身份的或侮辱他人的名称、头像和介绍。Orvanel 也可以拒绝你今后使用全部或部分服务。
3. Orvanel 不对用户的注册资料进行核实，也不对其真实性、准确性和完整性负责。在相信其他用户的自我介绍之前，尤其是在与对方见面或付款之前，请自行核实。

## 4、账号、密码与安全

1. 注册后，你可以使用注册的电子邮箱或手机号码和密码登录，并取得该账号的使用权。该使用权仅属于最初注册该账号的人。如果你通过外部服务登录，该服务自身的条款同样适用。
2. 你对自己的账号负全部责任：1）你应当妥善保管账号和密码，并对通过该账号进行的一切活动负责；2）发现账号被他人擅自使用或存在其他安全问题时，你应当立即通知 Orvanel；3）因你保管不善而造成的损失，由你自行承担。在与他人共用的设备上使用完毕后，请退出登录。Orvanel 的工作人员绝不会向你索要密码。
3. 账号的所有权归 Orvanel 所有。你不得将账号转让、出售或出借给他人。与他人达成的此类约定对 Orvanel 没有效力；Orvanel 可以收回相关账号。

## 5、个人信息

1. Orvanel 依照中华人民共和国法律保护并处理你的个人信息。隐私政策说明了涉及哪些信息、用于什么目的、由谁接收，以及你如何行使自己的权利。
2. 你可以随时查看和修改自己的信息。出于安全和身份识别的考虑，最初的注册信息和验证信息可能无法修改。在应你的请求更改信息之前，Orvanel 可能会请你证明账号归你所有。请保持联系方式有效，以便你能收到有关账号的通知。

## 6、对内容的责任

1. 内容由发布者负责。Orvanel 仅为用户发布的文字、图片、文件及其他内容（以下称「内容」）提供存储空间。对于违法的内容，Orvanel 有权不经通知将其移除、停止传输、保存相关记录，并向有关部门报告。Orvanel 不在内容发布前进行审查，也不保证其真实、完整或质量。你应当自行判断是否相信和使用这些内容，并承担相应的风险。如果你认为某项内容违法或违反规定，请使用举报功能告诉我们。
2. 在法律允许的范围内，Orvanel 不对由下列原因造成的直接或间接损失承担责任：1）使用或无法使用本服务；2）通过本服务取得商品、信息或服务，或为其寻求替代；3）你的传输内容或数据被他人擅自访问或更改；4）第三方在本服务中的言论或行为；5）网络故障、病毒或攻击；6）与本服务有关的、Orvanel 无法控制的其他原因。即使 Orvanel 已被告知可能发生此类损失，本条同样适用。

## 7、服务的变更、中断与终止

1. Orvanel 有权随时变更、中断或终止全部或部分服务，无须事先通知。这也包括个别功能以及服务的外观和使用条件。除第 8 节另有规定外，Orvanel 不因此对你或第三方承担责任。
2. 你理解，网络服务受到 Orvanel 无法控制的风险影响，例如线路故障、停电、攻击和不可抗力。由此造成的中断，Orvanel 不承担责任，但会尽力减少其影响。本服务所依赖的线路、服务器或其他服务的提供商发生中断时，同样如此。服务恢复后，请检查你最近的更改是否已经保存。
3. Orvanel 需要定期或不定期地维护和升级服务。由此造成的合理时间内的中断，Orvanel 不承担责任，也可不经通知进行。维护期间，部分功能可能无法使用，或反应较慢。
4. 有下列情形之一的，Orvanel 有权不经通知终止向你提供服务：1）你提供的个人资料不真实；2）你违反法律、国家政策或本协议。服务终止后，你在此之前产生的义务仍然有效，尤其是你对所发布内容的责任。
5. Orvanel 可以出于任何原因（包括长期未使用）终止你的账号，并删除其中的内容和文件，无须事先通知，也无须对你或第三方承担责任。账号终止后，你无权要求恢复其中的内容和文件，因此请及时保存你想保留的部分。数据保护法赋予你的权利不受影响。你也可以随时自行删除账号，停止使用本服务。

## 8、保证

你同意自行承担使用本服务的风险。法律赋予你且不得放弃的权利不受影响。关于服务的保证和责任，适用以下条款：

1. 本协议的任何内容均不排除 Orvanel 因自身过错造成损害而应承担的责任。法律不允许排除或限制的其他责任，同样不受影响。
2. Orvanel 不保证：
   - 服务会符合你的要求；
   - 服务会不中断、及时、安全且没有错误；
   - 通过服务取得的结果准确、可靠；
   - 通过服务取得的商品、信息或其他内容的质量会符合你的期望。
3. 通过服务下载或以其他方式取得任何资料，风险由你自行承担。由此造成的设备损坏或数据丢失，由你自行负责。打开文件之前，请自行确认其中没有有害代码。
4. 你从 Orvanel 或通过服务得到的任何建议或信息，无论口头还是书面，都不构成本协议未明确写明的保证。其他用户所写的内容尤其如此：那是他们自己的看法，不代表 Orvanel 的意见。

## 9、用户行为

1. 你应当遵守中华人民共和国法律，并对自己使用服务的行为及其后果承担法律责任。Orvanel 会依法配合司法机关，包括为调查提供相关记录。如果 Orvanel 有合理理由认为你的行为违反或可能违反法律或本协议，可以不经通知终止向你提供服务。故事中角色的所作所为，不能成为在现实中违法或伤害他人的理由。
2. 你不得利用本服务从事下列行为：
   1. 发布下列禁止信息：
      - 反对宪法确定的基本原则的；
      - 危害国家安全、泄露国家秘密、颠覆国家政权、破坏国家统一的；
      - 损害国家荣誉和利益的；
      - 煽动民族仇恨、民族歧视，破坏民族团结的；
      - 破坏国家宗教政策，宣扬邪教和封建迷信的；
      - 散布谣言，扰乱社会秩序，破坏社会稳定的；
      - 散布淫秽、色情、赌博、暴力、恐怖内容或者教唆犯罪的；
      - 侮辱或者诽谤他人，侵害他人合法权益的；
      - 虚假、欺诈、骚扰、粗俗或者其他令人反感的；
      - 中华人民共和国法律限制或者禁止的其他内容；
      - Orvanel 认为不适合展示的内容。
   2. 以任何方式侵害他人的合法权益。这尤其涉及他人的姓名、肖像、名誉、荣誉和隐私，以及未成年人受到特别保护的权利。
   3. 冒充他人或机构，或虚假声称与其有关联。这也包括伪造内容的来源，或冒充 Orvanel 的工作人员或管理员。
   4. 传播你无权披露的内容，例如因雇佣关系获知的机密信息。依合同或保密义务不得公开的内容同样如此。
   5. 侵犯他人的著作权、专利权、商标权、商业秘密或其他专有权利。未经许可上传他人的模组、译文、图片或规则书，也属于此类行为。
   6. 发布广告、垃圾信息、连锁信或其他招揽信息。在服务中专门为此提供的位置介绍自己的作品，不在此限。
   7. 传播病毒或其他恶意代码。凡是旨在中断、破坏或限制他人的软件、硬件或通信设备的程序和文件，都属于恶意代码。
   8. 干扰或破坏本服务，或与其相连的服务器和网络。不遵守这些服务器和网络的要求、程序或规定，也属于此类行为。
   9. 跟踪、人肉搜索或骚扰他人。煽动其他用户这样做，同样不被允许。
   10. 违反任何适用的地方或国家法律。无论有意还是无意，均适用本项。
   11. 未经授权截取、篡改、收集、储存或删除他人的个人信息、站内信或其他数据。你理解，对内容的判断及由此产生的风险由你自行承担。Orvanel 可以自行决定拒绝或删除违反规定的内容。
3. 如果第三方因你发布的内容、你使用服务的行为或你违反本协议而提出索赔，你应当使 Orvanel 免受损害，并赔偿其由此遭受的损失。此类损失包括赔偿金、罚款、诉讼费用和合理的律师费。请配合 Orvanel 为应对此类索赔所做的工作。

## 10、知识产权

1. 你保证对自己发布的内容拥有相应的权利。你授予 Orvanel 非独占的许可，可依照中华人民共和国法律在服务中存储、展示、传播和使用这些内容。该许可免费，在全球范围内有效，并包括运行服务所需的步骤，例如复制、转换格式、翻译和摘录。当他人侵犯你对这些内容的权利时，你委托 Orvanel 代为维权；你可以随时撤销该委托。
2. 你仍可自行将自己的内容授权给他人使用。授予 Orvanel 的许可不会转移你的著作权，也不妨碍你在其他地方发布这些内容。
3. Orvanel 授予你使用服务所需软件（以下称「软件」）的个人许可，该许可不可转让且非独占。除非法律允许，你不得复制、修改、出售软件，不得对其进行反向工程，也不得以其他方式试图获取源代码。你只能通过 Orvanel 提供的界面使用本服务。未经 Orvanel 书面许可，也不得使用自动程序访问服务、抓取其内容，或制作基于服务或软件的衍生作品。
4. Orvanel 及其他权利人的知识产权受《世界版权公约》以及中华人民共和国的《著作权法》《商标法》《专利法》《反不正当竞争法》和其他法律保护。侵犯这些权利的，应当依法承担责任。未经许可，不得以使人误以为与 Orvanel 有关联的方式使用其名称、标志和设计。服务中的文字、图片、音频、视频和软件，只能在权利人或法律允许的范围内使用。
5. 你上传模组文件并开放下载，即表示允许 Orvanel 存储并提供这些文件。你为模组选择的许可协议（例如保留所有权利，或知识共享许可协议）对下载者具有约束力。代为存放他人模组的用户，必须确认作者已按允许再次分发的许可协议公开发布该模组，并记录该许可协议及其来源。作者可以随时按照「版权投诉」页面所述的程序要求移除。填写虚假许可协议或来源的人，应当就此对作者承担责任。日后移除文件或更改许可协议，不影响他人此前已依原许可协议取得的副本。

## 11、尊重用户自身的权利

1. Orvanel 尊重他人的权利，也要求用户同样尊重他人的权利。这既包括著作权和商标权，也包括姓名、肖像、名誉和隐私方面的权利。
2. 对于侵犯他人权利的行为，Orvanel 有权不经通知删除相关内容，或终止相关用户使用其账号。多次侵犯他人权利的用户，可能会永久失去账号。
3. 如果你的权利受到侵犯，可以按照所提供的指引进行投诉，Orvanel 会依法处理。请提供足够的信息，以便找到相关内容并对投诉作出判断。有关著作权的投诉，请按照「版权投诉」页面的说明提交；其他投诉可以使用举报功能。

## 12、国际使用

本服务可以在世界各地使用。你应当遵守所在地关于网络行为和内容的法律，以及有关从中华人民共和国或你所在的国家、地区向境外传输信息的法律。你有责任了解适用于你的规定。如果你所在的地方不允许使用本服务，请不要使用。

## 13、未成年人

未成年人应当在法定监护人的陪同下阅读本协议，并在取得其同意后使用本服务。未成年人及其监护人应当依照法律和本协议承担责任。监护人应当关注未成年人如何使用本服务，以及他们在服务中公开了哪些关于自己的信息。
`,
  en: `# Orvanel Terms of Service

Welcome to Orvanel. These terms are a mutual agreement between you and Orvanel. Openness, respect for one another and the protection of everybody's rights are the principles that guide them. They may change at any time. Please read them carefully, above all the clauses that limit the liability of Orvanel or your own rights.

By using the service you accept all of these terms. If you reject any one of them, you may not use the service. If you do not agree with a later change, stop using the service; by going on you accept the change.

## 1. The service and the binding force of these terms

1. The service is provided by the operator of the Orvanel web site (“Orvanel”) through its web and mobile clients. Orvanel may amend these terms at any time; once an amended version is published on the web site, it replaces the previous one. By registering you become a user who is bound by these terms. It is up to you to look at the current version from time to time. If you use the service on behalf of an organization, you accept these terms for that organization as well, and confirm that you are entitled to do so.
2. Rules that Orvanel publishes for a particular service form part of these terms and bind you in the same way. The community guidelines, the rating rules, announcements and instructions are such rules. Where the rules of a particular service differ from these terms, its own rules apply to that service.
3. You must use the service lawfully and reasonably. Otherwise Orvanel may suspend or end the service for you. Orvanel has the right to take back an account at any time. Reasonable use means above all that you do not put an excessive load on the service, do not use it to the detriment of others, and do not evade measures that Orvanel has taken against you. Whether and how Orvanel acts depends on how serious the breach is.

## 2. What the service covers, and its limits

1. These terms cover the services of Orvanel: reviews of scenarios, submitting and downloading scenarios, topics, and uploading play logs. Unless stated otherwise, they also cover every new feature that is added to the service. You need a device and a connection of your own to use the service, and bear the costs of both. Orvanel may offer a feature to some users only, or try it out first.
2. The service is provided in its present state. Except where the law provides otherwise, Orvanel gives no warranty for it, express or implied, and accepts no liability for interruptions, delays or errors. The same goes for user data and personal settings that are lost or were not saved. Please keep copies of your own of everything that matters to you. The service may hold links to other web sites. Orvanel has no control over them, and does not answer for their content, goods or services.
3. Orvanel may set limits on the use of the service and change them without notice, for instance on how long posted content is kept, how often you may use the service within a given period, and how long each use may last. Use beyond such a limit may be refused or delayed, and content may be deleted once its time is over. Orvanel is not liable for content that is not kept for this reason.

## 3. Registration

1. As the laws of the People's Republic of China require, you must give true, accurate and complete data when you register, such as your e-mail address, password, name and mobile number, and update them without delay when they change. If the data are untrue, inaccurate, incomplete or out of date, you bear the consequences, for instance that you cannot recover your account. Please use an e-mail address at which you can be reached.
2. If your registration data are unsuitable, or if Orvanel has reason to suspect that an account is operated automatically or with malicious intent, Orvanel may suspend or close the account without notice. Unsuitable are, for instance, names, pictures and descriptions that break the law, deceive others about who you are, or insult them. Orvanel may also refuse you the service, or parts of it, in the future.
3. Orvanel does not verify the registration data of its users and does not answer for their truth, accuracy or completeness. Before you rely on what other users say about themselves, and above all before you meet or pay anybody, please check it yourself.

## 4. Account, password and security

1. After registration you sign in with your registered e-mail address or mobile number and your password, and you have the right to use the account. This right belongs only to the person who first registered the account. If you sign in through an outside provider, that provider's own terms apply as well.
2. You bear full responsibility for your account: 1) keep your account and your password safe, and answer for everything that is done through the account; 2) report any unauthorized use of it, or any other breach of security, to Orvanel at once; 3) bear the losses that arise because you kept your credentials carelessly. On a device that you share with others, please sign out when you have finished. Nobody from Orvanel will ever ask you for your password.
3. Accounts are owned by Orvanel. You may not transfer, sell or lend your account to anybody. Agreements of this kind with others have no effect towards Orvanel, which may take back the account concerned.

## 5. Personal information

1. Orvanel protects and handles your personal information in accordance with the laws of the People's Republic of China. The privacy policy says which information this is, what it is used for, who receives it, and how you can exercise your rights.
2. You may view and change your information at any time. For reasons of security and identification, it may not be possible to change the data of your initial registration and those used for verification. Before Orvanel changes information at your request, it may ask you to prove that the account is yours. Please keep your contact details up to date, so that messages about your account reach you.

## 6. Responsibility for content

1. Whoever posts texts, pictures, files or anything else (“content”) answers for it. Orvanel only provides the storage space. Against unlawful content Orvanel may act without notice: remove it, stop its transmission, keep the records concerned and report it to the authorities. Orvanel does not examine content before it appears, and does not vouch for its truth, completeness or quality. Whether you trust and use it is for you to judge, and the risk is yours. If you think that something is unlawful or breaks the rules, please report it.
2. As far as the law allows, Orvanel is not liable for direct or indirect losses that arise from: 1) using the service or being unable to use it; 2) goods, information or services obtained through the service, or their replacement; 3) unauthorized access to your transmissions or data, or their alteration; 4) what third parties say or do on the service; 5) network failures, viruses or attacks; 6) other causes connected with the service that are beyond the control of Orvanel. This also applies where Orvanel had been told that such losses might arise.

## 7. Change, interruption and ending of the service

1. Orvanel may change, interrupt or end the service or any part of it at any time, without notice. This includes single features, the look of the service and the conditions for using it. Apart from what section 8 says, Orvanel is not liable for this to you or to third parties.
2. You understand that an online service is exposed to risks that Orvanel cannot control, such as failures of lines or power, attacks and force majeure. Orvanel is not liable for interruptions caused by them, but does what it can to keep their effects small. The same goes for interruptions at the providers whose lines, servers or other services it depends on. Once the service is back, please check whether your latest changes were saved.
3. Orvanel has to maintain and upgrade the service, at regular times or when the need arises. It may interrupt the service for this without notice, and is not liable for interruptions of reasonable length. While this work is going on, some features may be missing or slow.
4. Orvanel may end the service for you without notice on either of these grounds: 1) the personal data that you gave are untrue; 2) you break the law, state policy or these terms. What you already owe under these terms, in particular your responsibility for what you have posted, continues after the end of the service.
5. Orvanel may end your account for any reason, lack of use included, and delete the content and files in it, without notice and without liability to you or to third parties. Once the account has ended, you cannot claim to have its content and files restored, so please save in good time what you want to keep. Your rights under data-protection law are not affected. You, too, are free to delete your account and to stop using the service at any time.

## 8. Warranties

You agree that you use the service at your own risk. Rights that the law gives you and that cannot be waived are not affected. For warranties and liability the following applies:

1. Nothing in these terms excludes the liability of Orvanel for harm that is caused by its own fault. The same goes for every other liability that the law does not allow to be excluded or limited.
2. Orvanel does not guarantee that:
   - the service will meet your requirements;
   - the service will be uninterrupted, timely, secure and free of errors;
   - the results obtained through the service will be accurate and reliable;
   - the quality of goods, information or other material obtained through the service will be what you expect.
3. Whatever you download or otherwise obtain through the service, you obtain at your own risk. You alone are responsible for damage to your device or loss of data that results from it. Before you open a file, please make sure by your own means that it holds no harmful code.
4. No advice or information that you get from Orvanel or through the service, spoken or written, creates a warranty that these terms do not state. That goes above all for what other users write: it is their own view and not that of Orvanel.

## 9. User conduct

1. You must obey the laws of the People's Republic of China, and you are liable for what you do on the service and for its consequences. Orvanel cooperates with the judicial authorities as the law requires, which includes handing over records for their investigations. If it reasonably believes that your conduct breaks or may break the law or these terms, it may end the service for you without notice. What a character does in a story is no excuse for breaking the law or hurting others in real life.
2. You may not use the service for any of the following:
   1. Posting prohibited information, namely:
      - what opposes the basic principles laid down in the constitution;
      - what endangers state security, discloses state secrets, subverts state power or undermines national unity;
      - what harms the honor and interests of the nation;
      - what incites ethnic hatred or discrimination, or undermines ethnic unity;
      - what undermines the state's policy on religion, or promotes cults and superstition;
      - what spreads rumors, or disturbs social order and stability;
      - what spreads obscenity, pornography, gambling, violence or terror, or incites to crime;
      - what insults or defames others, or harms their lawful rights;
      - what is false, fraudulent, harassing, vulgar or otherwise objectionable;
      - what else the laws of the People's Republic of China restrict or forbid;
      - what Orvanel deems unsuitable for display.
   2. Harming the lawful rights of others in any way. This concerns above all their name, likeness, reputation, honor and privacy, and the special protection that minors enjoy.
   3. Impersonating a person or an organization, or falsely claiming to be connected with one. This includes disguising where content comes from, and posing as a member of the Orvanel staff or as a moderator.
   4. Passing on what you have no right to disclose, for instance confidential information from your employment. The same goes for what a contract or a duty of confidence forbids you to make public.
   5. Infringing copyrights, patents, trademarks, trade secrets or other proprietary rights. Uploading scenarios, translations, pictures or rulebooks of others without permission is such an infringement.
   6. Sending advertising, spam, chain letters or other solicitation. Presenting your own works in the places that the service provides for this is allowed.
   7. Spreading viruses or other malicious code. This means every program or file that is made to interrupt, destroy or limit the software, hardware or communications of others.
   8. Disrupting the service, or the servers and networks connected to it. Disregarding the requirements, procedures or rules of these servers and networks counts as disruption, too.
   9. Stalking, doxxing or harassing others. Nor may you call on other users to do so.
   10. Breaking any local or national law that applies. This applies whether you do so on purpose or not.
   11. Intercepting, altering, collecting, storing or deleting personal information, site mail or other data of others without authority. You understand that you judge content at your own risk. Orvanel may refuse and delete offending content at its discretion.
3. If third parties make claims because of what you post, how you use the service or your breach of these terms, you will hold Orvanel harmless and make good the losses that it suffers. Such losses include compensation, fines, court costs and reasonable lawyers' fees. You will also help Orvanel in answering such claims.

## 10. Intellectual property

1. You warrant that you hold the rights in what you post. You grant Orvanel a non-exclusive license to store, show, distribute and use it on the service in accordance with the laws of the People's Republic of China. The license is free of charge, applies worldwide, and includes the steps that running the service takes, such as copying, converting, translating and excerpting. Where others infringe your rights in it, you give Orvanel a mandate to defend them for you, which you may revoke at any time.
2. You remain free to license your content to others. The license to Orvanel does not transfer your copyright, and does not keep you from publishing your content elsewhere.
3. Orvanel grants you a personal, non-transferable and non-exclusive license to use the software that the service needs (“software”). Unless the law allows it, you may not copy, change or sell the software, reverse-engineer it, or try to obtain its source code in any other way. You may use the service only through the interfaces that Orvanel provides. Without written permission from Orvanel you may not use automatic programs to open the service or collect its content either, nor make works that are derived from the service or the software.
4. The intellectual property of Orvanel and of other right holders is protected by the Universal Copyright Convention, by the Copyright Law, the Trademark Law, the Patent Law and the Anti-Unfair Competition Law of the People's Republic of China, and by other laws. Whoever infringes it is liable under them. The name, logo and design of Orvanel may not be used without permission in a way that suggests a connection with it. Texts, pictures, sound, video and software on the service may be used only as far as their right holders or the law allow.
5. By uploading scenario files with download enabled, you permit Orvanel to store and serve them. The license that you choose for the scenario, for instance all rights reserved or a Creative Commons license, binds those who download it. Whoever hosts another author's scenario must make sure that the author released it publicly under a license that allows redistribution, and must record that license and its source. The author may ask for removal at any time through the procedure on the “Copyright” page. Whoever states a false license or source answers to the author for it. Removing the files or changing the license later does not touch the copies that others obtained before under the license of that time.

## 11. Respect for the users' own rights

1. Orvanel respects the rights of others and asks its users to do the same. This goes for copyrights and trademarks as well as for a person's name, likeness, reputation and privacy.
2. Where the rights of others are infringed, Orvanel may delete the content concerned, or end the use of the account concerned, without notice. Users who infringe the rights of others repeatedly may lose their account for good.
3. If your rights are infringed, you may complain by following the guidance given. Orvanel handles the complaint as the law requires. Please give enough detail to find the content concerned and to judge the complaint. For copyrights, the guidance is on the “Copyright” page; for everything else you can use the report feature.

## 12. International use

The service can be reached from all over the world. You must obey the local laws on online conduct and content, and the laws on transmitting information out of the People's Republic of China or out of your own country or region. It is your responsibility to find out which rules apply to you. Where using the service is not allowed, please do not use it.

## 13. Minors

Minors must read these terms together with a legal guardian, and use the service only with the guardian's consent. Both the minor and the guardian answer under the law and these terms. Guardians should keep an eye on how minors use the service, and on what they make public there about themselves.
`,
  ja: `# Orvanel 利用規約

Orvanelへようこそ。この規約は、あなたとOrvanelとの相互の合意であり、開かれていること、互いに尊重すること、すべての人の権利を守ることを指針としています。規約はいつでも変更されることがあります。特に、Orvanelの責任やあなたの権利を制限する条項を、よくお読みください。

サービスを利用することで、あなたはこの規約のすべてに同意したことになります。いずれか一つでも同意できない場合、サービスを利用することはできません。後の変更に同意できない場合は、サービスの利用をやめてください。利用を続けた場合、変更に同意したことになります。

## 1. サービスの提供と規約の効力

1. サービスは、Orvanel（岚屿轻歌）ウェブサイトの運営者（以下「Orvanel」）が、ウェブおよびモバイルのクライアントを通じて提供します。Orvanelはこの規約をいつでも改定でき、改定した規約は、ウェブサイトに掲載した時点で従前のものに代わります。登録することで、あなたはこの規約に拘束される利用者となります。最新の規約は、ときどきご自身で確認してください。団体を代表してサービスを利用する場合は、その団体としてもこの規約に同意し、そうする権限があることを確認したものとします。
2. Orvanelが個別のサービスについて公表する規則は、この規約の一部となり、同じ効力を持ちます。コミュニティルール、評価ルール、お知らせ、利用案内などがこれにあたります。個別のサービスの規則がこの規約と異なる場合、そのサービスにはその規則を適用します。
3. サービスは、適法かつ合理的に利用しなければなりません。これに反する場合、Orvanelはあなたへのサービスの提供を停止または終了できます。Orvanelはいつでもアカウントを回収する権利を持ちます。合理的な利用とは、特に、サービスに過度の負荷をかけないこと、他人の不利益になる使い方をしないこと、Orvanelがあなたに対してとった措置を逃れようとしないことをいいます。措置をとるかどうか、またどのような措置をとるかは、違反の重大さによって決まります。

## 2. サービスの内容と制限

1. この規約は、シナリオの評価、シナリオの投稿とダウンロード、トピック、プレイ記録のアップロードといった、Orvanelのサービスに適用されます。別段の定めがない限り、新たに加わる機能にも適用されます。サービスの利用に必要な機器と通信環境は、あなたが自分の費用で用意するものとします。Orvanelは、機能を一部の利用者だけに提供したり、先に試験的に提供したりすることがあります。
2. サービスは現状のまま提供されます。法律に別段の定めがある場合を除き、Orvanelは明示か黙示かを問わずサービスについて何ら保証せず、中断、遅延、誤りについて責任を負いません。利用者のデータや個人の設定が失われたり保存されなかったりした場合も同様です。大切なものは、ご自身でも控えを保存しておいてください。サービスには、ほかのウェブサイトへのリンクが含まれることがあります。Orvanelはそれらのサイトを管理しておらず、その内容、商品、役務について責任を負いません。
3. Orvanelは、投稿された内容の保存期間、一定期間内にサービスを利用できる回数、一回あたりの利用時間の上限など、サービスの利用に制限を設け、予告なく変更できます。制限を超える利用は拒否または後回しにされることがあり、保存期間を過ぎた内容は削除されることがあります。このために保存されなかった内容について、Orvanelは責任を負いません。

## 3. 登録

1. あなたは、中華人民共和国の法律が求めるとおり、登録の際に真実、正確かつ完全な情報（メールアドレス、パスワード、名前、携帯電話番号など）を提供し、変更があったときは速やかに更新しなければなりません。情報が真実でない、不正確、不完全、または古いために生じた結果（アカウントを復旧できないなど）は、あなたが負うものとします。連絡を受け取れるメールアドレスを使ってください。
2. 登録情報が不適切な場合、またはアカウントが自動的に、もしくは悪意をもって操作されていると疑う理由がある場合、Orvanelは予告なくそのアカウントを停止または閉鎖できます。不適切な情報とは、たとえば、法律に違反する、あなたが誰であるかを偽る、または他人を侮辱する名前、画像、紹介文をいいます。Orvanelは、今後のサービスの全部または一部の利用を断ることもできます。
3. Orvanelは利用者の登録情報を検証せず、その真実性、正確性、完全性について責任を負いません。ほかの利用者が自分について述べていることを信用する前に、特に誰かと会ったり支払いをしたりする前には、ご自身で確かめてください。

## 4. アカウント、パスワード、安全管理

1. 登録後は、登録したメールアドレスまたは携帯電話番号とパスワードでログインし、アカウントを使用する権利を得ます。この権利は、最初にそのアカウントを登録した本人だけに帰属します。外部サービスを使ってログインする場合は、そのサービスの規約も適用されます。
2. アカウントについての責任は、すべてあなたが負います。1）アカウントとパスワードを安全に管理し、そのアカウントを通じて行われるすべての行為に責任を持つこと。2）不正な使用やその他の安全上の問題に気付いたときは、直ちにOrvanelに知らせること。3）ログイン情報の管理が不十分だったために生じた損失は、自ら負担すること。ほかの人と共用する端末では、使い終わったらログアウトしてください。Orvanelの担当者がパスワードを尋ねることは決してありません。
3. アカウントの所有権はOrvanelに帰属します。アカウントを他人に譲渡、販売、貸与することはできません。他人とこのような取り決めをしても、Orvanelに対しては効力がなく、Orvanelは該当するアカウントを回収できます。

## 5. 個人情報

1. Orvanelは、中華人民共和国の法律に従って、あなたの個人情報を保護し、取り扱います。どのような情報を何のために使い、誰が受け取るか、またあなたがどのように権利を行使できるかは、プライバシーポリシーで説明しています。
2. あなたは自分の情報をいつでも閲覧し、変更できます。ただし、安全と本人識別のため、最初の登録情報と確認に用いた情報は変更できないことがあります。あなたの求めに応じて情報を変更する前に、Orvanelはアカウントがあなたのものであることの証明を求める場合があります。アカウントに関する連絡を受け取れるよう、連絡先は最新の状態にしておいてください。

## 6. 内容に対する責任

1. 文章、画像、ファイルなど（以下「内容」）については、投稿した人が責任を負います。Orvanelは保存場所を提供するだけです。違法な内容に対して、Orvanelは予告なく、これを削除し、送信を止め、関係する記録を保存し、当局に報告することができます。Orvanelは公開前に内容を審査せず、その真実性、完全性、品質を保証しません。それを信用し、利用するかどうかは、あなたが自らの責任で判断するものとします。違法または規則に反すると思われる内容を見つけたときは、通報してください。
2. 法律が認める範囲で、Orvanelは次の原因による直接または間接の損失について責任を負いません。1）サービスを利用したこと、または利用できなかったこと、2）サービスを通じて得た商品、情報、役務、またはその代わりを求めたこと、3）あなたの通信やデータへの不正なアクセスまたはその改変、4）サービス上での第三者の発言や行為、5）ネットワークの障害、ウイルス、攻撃、6）サービスに関係する、Orvanelの管理が及ばないその他の原因。このような損失が生じる可能性をOrvanelが知らされていた場合も同様です。

## 7. サービスの変更、中断、終了

1. Orvanelは、サービスの全部または一部を、いつでも予告なく変更、中断、終了できます。これには、個々の機能、サービスの外観、利用条件が含まれます。第8節に定める場合を除き、Orvanelはこのことについてあなたや第三者に責任を負いません。
2. オンラインサービスは、回線の障害、停電、攻撃、不可抗力など、Orvanelの管理が及ばない危険にさらされています。これらによる中断についてOrvanelは責任を負いませんが、影響を小さくするよう努めます。サービスが依存している回線、サーバー、その他のサービスの提供事業者で生じた中断についても同様です。サービスが復旧したら、直前の変更が保存されているか確認してください。
3. Orvanelは、定期または不定期にサービスの保守と更新を行う必要があります。そのために予告なくサービスを中断することがあり、合理的な長さの中断については責任を負いません。作業中は、一部の機能が使えなかったり、遅くなったりすることがあります。
4. 次のいずれかにあたる場合、Orvanelは予告なくあなたへのサービスの提供を終了できます。1）あなたが提供した個人情報が真実でない場合、2）あなたが法律、国の政策、またはこの規約に違反した場合。それまでにこの規約に基づいて生じた義務、特に投稿した内容についての責任は、サービスの終了後も存続します。
5. Orvanelは、長期間利用がないことを含むあらゆる理由により、予告なく、またあなたや第三者に対する責任を負うことなく、あなたのアカウントを終了し、その中の内容とファイルを削除できます。アカウントの終了後に、その中の内容やファイルの復元を求めることはできません。残しておきたいものは早めに保存してください。データ保護法に基づくあなたの権利は影響を受けません。あなたも、いつでも自由にアカウントを削除し、サービスの利用をやめることができます。

## 8. 保証

あなたは、自らの責任においてサービスを利用することに同意します。法律によって与えられ、放棄できない権利は影響を受けません。保証と責任については、次のとおりとします。

1. この規約のいかなる定めも、Orvanel自身の過失によって生じた損害についての責任を排除するものではありません。法律上、排除または制限することが認められていないその他の責任についても同様です。
2. Orvanelは、次のことを保証しません。
   - サービスがあなたの要求を満たすこと
   - サービスが中断せず、適時かつ安全に提供され、誤りがないこと
   - サービスを通じて得られる結果が正確で信頼できること
   - サービスを通じて得た商品、情報、その他のものの品質があなたの期待にかなうこと
3. サービスを通じてダウンロードその他の方法で資料を得ることは、あなた自身の責任で行うものとします。その結果生じた機器の損傷やデータの消失については、あなたが責任を負います。ファイルを開く前に、有害なコードが含まれていないことをご自身で確かめてください。
4. Orvanelから、またはサービスを通じて得た助言や情報は、口頭か書面かを問わず、この規約に明記されていない保証を生じさせるものではありません。ほかの利用者が書いたものは特にそうです。それは書いた人の見解であり、Orvanelの見解ではありません。

## 9. 利用者の行為

1. あなたは中華人民共和国の法律を守り、サービス上での自分の行為とその結果について法的責任を負わなければなりません。Orvanelは、捜査のための記録の提出を含め、法律に従って司法当局に協力します。あなたの行為が法律またはこの規約に違反する、またはそのおそれがあると合理的に判断した場合、Orvanelは予告なくサービスの提供を終了できます。物語の中で登場人物が何をするかは、現実に法律を破ったり他人を傷つけたりする理由にはなりません。
2. サービスを利用して次の行為をしてはなりません。
   1. 次の禁止された情報を投稿すること。
      - 憲法が定める基本原則に反対するもの
      - 国家の安全を害し、国家機密を漏らし、国家政権を転覆し、国家の統一を破壊するもの
      - 国家の栄誉と利益を損なうもの
      - 民族間の憎悪や差別をあおり、民族の団結を損なうもの
      - 国の宗教政策を損ない、邪教や迷信を広めるもの
      - うわさを広め、社会の秩序と安定を乱すもの
      - わいせつ、ポルノ、賭博、暴力、テロに関する内容を広め、または犯罪をそそのかすもの
      - 他人を侮辱または中傷し、その正当な権利を害するもの
      - 虚偽、詐欺的、嫌がらせ、低俗、その他不快なもの
      - その他、中華人民共和国の法律が制限または禁止するもの
      - Orvanelが表示に適さないと判断するもの
   2. いかなる方法であれ、他人の正当な権利を害すること。特に、他人の氏名、肖像、評判、名誉、プライバシー、そして未成年者に与えられる特別な保護がこれにあたります。
   3. 他人や団体になりすますこと、またはそれらと関係があると偽ること。内容の出どころを偽ることや、Orvanelの担当者または管理者を装うことも含まれます。
   4. 雇用関係を通じて知った機密情報など、開示する権利のない内容を伝えること。契約や守秘義務によって公開が禁じられている内容も同様です。
   5. 著作権、特許権、商標権、営業秘密、その他の財産的権利を侵害すること。他人のシナリオ、翻訳、画像、ルールブックを許可なくアップロードすることも、これにあたります。
   6. 広告、スパム、チェーンメール、その他の勧誘を送ること。サービスがそのために設けた場所で自分の作品を紹介することは認められます。
   7. ウイルスやその他の悪意のあるコードを広めること。他人のソフトウェア、ハードウェア、通信を中断、破壊、制限するために作られたプログラムやファイルは、すべてこれに含まれます。
   8. サービス、またはそれに接続されたサーバーやネットワークを妨害すること。それらのサーバーやネットワークの要件、手順、規則を無視することも妨害にあたります。
   9. 他人につきまとうこと、個人情報をさらすこと、または嫌がらせをすること。ほかの利用者にそうするよう呼びかけることも認められません。
   10. 適用される地域または国の法律に違反すること。故意かどうかを問いません。
   11. 権限なく、他人の個人情報、サイト内メッセージ、その他のデータを傍受、改ざん、収集、保存、削除すること。内容の判断は、あなた自身の責任で行うものとします。Orvanelは、違反する内容を自らの判断で拒否し、削除できます。
3. あなたが投稿した内容、サービスの利用、またはこの規約への違反を理由に第三者が請求を行った場合、あなたはOrvanelに損害を与えないようにし、Orvanelが被った損失を補償するものとします。損失には、賠償金、罰金、訴訟費用、合理的な弁護士費用が含まれます。また、あなたはOrvanelがこのような請求に対応するのに協力するものとします。

## 10. 知的財産

1. あなたは、投稿する内容について必要な権利を持っていることを保証します。あなたはOrvanelに対し、中華人民共和国の法律に従ってサービス上でその内容を保存、表示、配信、使用する非独占的な許諾を与えます。この許諾は無償で、全世界で有効であり、複製、形式の変換、翻訳、抜粋など、サービスの運営に必要な行為を含みます。他人がその内容に関するあなたの権利を侵害した場合に備え、あなたはOrvanelに権利を守るための行動を委任します。この委任はいつでも取り消せます。
2. あなたは、自分の内容の利用を引き続き自由に他人へ許諾できます。Orvanelへの許諾によって著作権が移転することはなく、その内容をほかの場所で公開することも妨げられません。
3. Orvanelは、サービスに必要なソフトウェア（以下「ソフトウェア」）を使用する、個人的で譲渡できない非独占的な許諾をあなたに与えます。法律が認める場合を除き、ソフトウェアを複製、改変、販売すること、リバースエンジニアリングを行うこと、その他の方法でソースコードを得ようとすることはできません。サービスは、Orvanelが提供するインターフェースを通じてのみ利用できます。Orvanelの書面による許可なく、自動プログラムでサービスにアクセスしたりその内容を収集したりすること、サービスやソフトウェアから派生したものを作ることもできません。
4. Orvanelおよびその他の権利者の知的財産は、万国著作権条約、中華人民共和国の著作権法、商標法、専利法、反不正当競争法、その他の法律によって保護されています。これを侵害した者は、これらの法律に基づく責任を負います。Orvanelの名称、ロゴ、デザインを、許可なく、Orvanelと関係があるかのように使用することはできません。サービス上の文章、画像、音声、動画、ソフトウェアは、権利者または法律が認める範囲でのみ使用できます。
5. ダウンロードを有効にしてシナリオのファイルをアップロードすることで、あなたはOrvanelがそれを保存し、提供することを許可します。シナリオに選んだライセンス（All rights reserved、クリエイティブ・コモンズ・ライセンスなど）は、ダウンロードする人を拘束します。他の作者のシナリオを掲載する人は、作者がそれを再配布を認めるライセンスで公開していることを確認し、そのライセンスと出典を記録しなければなりません。作者は「著作権」ページの手続きにより、いつでも削除を求めることができます。虚偽のライセンスや出典を記載した人は、作者に対してその責任を負います。後からファイルを削除したりライセンスを変更したりしても、それ以前に当時のライセンスに基づいて他人が得た複製には影響しません。

## 11. 利用者自身の権利の尊重

1. Orvanelは他者の権利を尊重し、利用者にも同じことを求めます。これには、著作権や商標権のほか、氏名、肖像、名誉、プライバシーに関する権利も含まれます。
2. 他者の権利が侵害された場合、Orvanelは予告なく、該当する内容を削除し、または該当するアカウントの使用を終了させることができます。他者の権利を繰り返し侵害した利用者は、アカウントを永久に失うことがあります。
3. あなたの権利が侵害された場合は、示された案内に従って申し立てることができます。Orvanelは法律に従ってこれに対応します。該当する内容を見つけ、申し立てを判断できるだけの情報をお知らせください。著作権については「著作権」ページの案内に従ってください。それ以外については通報機能を利用できます。

## 12. 国外からの利用

サービスは世界中から利用できます。あなたは、オンラインでの行為と内容に関する現地の法律、および中華人民共和国またはお住まいの国や地域の外へ情報を送信することに関する法律を守らなければなりません。どの規則が自分に適用されるかを確かめるのは、あなたの責任です。サービスの利用が認められていない場所では、利用しないでください。

## 13. 未成年者

未成年者は、法定後見人と一緒にこの規約を読み、その同意を得たうえでサービスを利用しなければなりません。未成年者とその後見人は、法律とこの規約に基づく責任を負います。後見人は、未成年者がサービスをどのように利用しているか、自分についてどのようなことを公開しているかに気を配ってください。
`,
  ko: `# Orvanel 이용약관

Orvanel에 오신 것을 환영합니다. 이 약관은 회원님과 Orvanel 사이의 상호 합의이며, 개방성, 상호 존중, 모두의 권리 보호를 기본 원칙으로 삼습니다. 약관은 언제든지 변경될 수 있습니다. 특히 Orvanel의 책임이나 회원님의 권리를 제한하는 조항을 주의 깊게 읽어 주세요.

서비스를 이용하면 이 약관 전체에 동의한 것으로 봅니다. 어느 한 조항이라도 동의하지 않으면 서비스를 이용할 수 없습니다. 이후의 변경에 동의하지 않으면 서비스 이용을 중단해 주세요. 계속 이용하면 변경에 동의한 것으로 봅니다.

## 1. 서비스의 제공과 약관의 효력

1. 서비스는 Orvanel(岚屿轻歌) 웹사이트의 운영자(이하 ‘Orvanel’)가 웹 및 모바일 클라이언트를 통해 제공합니다. Orvanel은 언제든지 이 약관을 개정할 수 있으며, 개정된 약관은 웹사이트에 게시되는 즉시 이전 약관을 대체합니다. 가입하면 이 약관의 구속을 받는 이용자가 됩니다. 최신 약관은 때때로 직접 확인해 주세요. 단체를 대표해 서비스를 이용하는 경우에는 그 단체로서도 이 약관에 동의하며, 그렇게 할 권한이 있음을 확인하는 것입니다.
2. Orvanel이 개별 서비스에 대해 공개하는 규칙은 이 약관의 일부이며 같은 효력을 가집니다. 커뮤니티 규칙, 평가 규칙, 공지, 이용 안내가 이에 해당합니다. 개별 서비스의 규칙이 이 약관과 다르면 그 서비스에는 해당 규칙을 적용합니다.
3. 서비스는 적법하고 합리적으로 이용해야 합니다. 그러지 않으면 Orvanel은 회원님에 대한 서비스 제공을 중지하거나 종료할 수 있습니다. Orvanel은 언제든지 계정을 회수할 권리가 있습니다. 합리적인 이용이란 특히 서비스에 지나친 부하를 주지 않고, 다른 사람에게 피해를 주는 방식으로 이용하지 않으며, Orvanel이 회원님에 대해 취한 조치를 회피하지 않는 것을 말합니다. 조치를 할지, 어떤 조치를 할지는 위반의 심각성에 따라 정해집니다.

## 2. 서비스의 내용과 제한

1. 이 약관은 시나리오 평가, 시나리오 투고와 다운로드, 토픽, 플레이 기록 업로드 등 Orvanel의 서비스에 적용됩니다. 달리 정하지 않는 한 새로 추가되는 기능에도 적용됩니다. 서비스 이용에 필요한 기기와 통신 환경은 회원님이 자신의 비용으로 준비해야 합니다. Orvanel은 일부 이용자에게만 기능을 제공하거나 먼저 시험 삼아 제공할 수 있습니다.
2. 서비스는 현재 상태 그대로 제공됩니다. 법률에 달리 정한 경우를 제외하고 Orvanel은 서비스에 대해 명시적이든 묵시적이든 어떠한 보증도 하지 않으며, 중단, 지연, 오류에 대해 책임지지 않습니다. 이용자의 데이터나 개인 설정이 유실되거나 저장되지 않은 경우도 마찬가지입니다. 중요한 자료는 직접 사본을 보관해 주세요. 서비스에는 다른 웹사이트로 연결되는 링크가 있을 수 있습니다. Orvanel은 그 사이트를 통제하지 않으며, 그 내용, 상품, 용역에 대해 책임지지 않습니다.
3. Orvanel은 게시된 콘텐츠의 보관 기간, 일정 기간 안에 서비스를 이용할 수 있는 횟수, 한 번에 이용할 수 있는 최장 시간 등 서비스 이용에 제한을 두고 예고 없이 변경할 수 있습니다. 제한을 넘는 이용은 거부되거나 지연될 수 있으며, 보관 기간이 지난 콘텐츠는 삭제될 수 있습니다. 이 때문에 보관되지 않은 콘텐츠에 대해 Orvanel은 책임지지 않습니다.

## 3. 가입

1. 회원님은 중화인민공화국 법률이 요구하는 바에 따라 가입할 때 이메일 주소, 비밀번호, 이름, 휴대전화 번호 등의 정보를 사실대로 정확하고 빠짐없이 제공해야 하며, 변경되면 지체 없이 갱신해야 합니다. 정보가 사실이 아니거나, 부정확하거나, 불완전하거나, 오래되어 생긴 결과(예: 계정을 복구할 수 없는 경우)는 회원님이 부담합니다. 연락을 받을 수 있는 이메일 주소를 사용해 주세요.
2. 가입 정보가 부적절하거나 계정이 자동으로 또는 악의적으로 운영된다고 의심할 이유가 있으면, Orvanel은 예고 없이 해당 계정을 정지하거나 폐쇄할 수 있습니다. 부적절한 정보란 예를 들어 법률을 위반하거나, 회원님이 누구인지 속이거나, 다른 사람을 모욕하는 이름, 이미지, 소개를 말합니다. Orvanel은 앞으로 서비스의 전부 또는 일부 이용을 거절할 수도 있습니다.
3. Orvanel은 이용자의 가입 정보를 검증하지 않으며, 그 진실성, 정확성, 완전성에 대해 책임지지 않습니다. 다른 이용자가 자신에 대해 밝힌 내용을 믿기 전에, 특히 누군가를 만나거나 돈을 지불하기 전에는 직접 확인해 주세요.

## 4. 계정, 비밀번호, 보안

1. 가입한 뒤에는 등록한 이메일 주소 또는 휴대전화 번호와 비밀번호로 로그인하며, 계정을 사용할 권리를 가집니다. 이 권리는 그 계정을 처음 등록한 본인에게만 있습니다. 외부 서비스로 로그인하는 경우에는 그 서비스의 약관도 적용됩니다.
2. 계정에 대한 책임은 전적으로 회원님에게 있습니다. 1) 계정과 비밀번호를 안전하게 관리하고 그 계정으로 이루어지는 모든 활동에 책임을 져야 합니다. 2) 무단 사용이나 그 밖의 보안 문제를 발견하면 즉시 Orvanel에 알려야 합니다. 3) 로그인 정보를 소홀히 관리해 생긴 손실은 스스로 부담해야 합니다. 다른 사람과 함께 쓰는 기기에서는 이용을 마친 뒤 로그아웃해 주세요. Orvanel의 직원은 비밀번호를 절대 묻지 않습니다.
3. 계정의 소유권은 Orvanel에 있습니다. 계정을 다른 사람에게 양도하거나 판매하거나 빌려줄 수 없습니다. 다른 사람과 그런 약정을 하더라도 Orvanel에 대해서는 효력이 없으며, Orvanel은 해당 계정을 회수할 수 있습니다.

## 5. 개인정보

1. Orvanel은 중화인민공화국 법률에 따라 회원님의 개인정보를 보호하고 처리합니다. 어떤 정보를 무엇에 사용하고 누가 받는지, 회원님이 권리를 어떻게 행사할 수 있는지는 개인정보 처리방침에서 설명합니다.
2. 회원님은 언제든지 자신의 정보를 보고 변경할 수 있습니다. 다만 보안과 본인 식별을 위해 최초 가입 정보와 인증에 사용한 정보는 변경하지 못할 수 있습니다. 회원님의 요청에 따라 정보를 변경하기 전에, Orvanel은 계정이 회원님의 것임을 증명해 달라고 요청할 수 있습니다. 계정에 관한 연락을 받을 수 있도록 연락처를 최신 상태로 유지해 주세요.

## 6. 콘텐츠에 대한 책임

1. 글, 이미지, 파일 등(이하 ‘콘텐츠’)에 대한 책임은 게시한 사람에게 있습니다. Orvanel은 저장 공간만 제공합니다. 불법 콘텐츠에 대해 Orvanel은 예고 없이 이를 삭제하고, 전송을 중단하고, 관련 기록을 보존하고, 당국에 신고할 수 있습니다. Orvanel은 콘텐츠가 게시되기 전에 심사하지 않으며, 그 진실성, 완전성, 품질을 보증하지 않습니다. 이를 믿고 사용할지는 회원님이 스스로의 책임으로 판단해야 합니다. 불법이거나 규칙을 위반한다고 생각되는 콘텐츠를 발견하면 신고해 주세요.
2. 법률이 허용하는 범위에서 Orvanel은 다음 원인으로 생긴 직접적이거나 간접적인 손실에 대해 책임지지 않습니다. 1) 서비스를 이용했거나 이용하지 못한 것, 2) 서비스를 통해 얻은 상품, 정보, 용역 또는 이를 대신할 것을 구한 것, 3) 회원님의 전송 내용이나 데이터에 대한 무단 접근 또는 변경, 4) 서비스에서 이루어진 제3자의 발언이나 행위, 5) 네트워크 장애, 바이러스, 공격, 6) 서비스와 관련해 Orvanel이 통제할 수 없는 그 밖의 원인. 그러한 손실이 생길 수 있음을 Orvanel이 미리 전달받은 경우에도 마찬가지입니다.

## 7. 서비스의 변경, 중단, 종료

1. Orvanel은 언제든지 예고 없이 서비스의 전부 또는 일부를 변경, 중단, 종료할 수 있습니다. 여기에는 개별 기능, 서비스의 모습, 이용 조건이 포함됩니다. 8절에서 정한 경우를 제외하고 Orvanel은 이에 대해 회원님이나 제3자에게 책임지지 않습니다.
2. 온라인 서비스는 회선 장애, 정전, 공격, 불가항력 등 Orvanel이 통제할 수 없는 위험에 노출되어 있습니다. 이로 인한 중단에 대해 Orvanel은 책임지지 않지만, 영향을 줄이기 위해 노력합니다. 서비스가 의존하는 회선, 서버, 그 밖의 서비스를 제공하는 업체에서 생긴 중단도 마찬가지입니다. 서비스가 복구되면 최근에 변경한 내용이 저장되었는지 확인해 주세요.
3. Orvanel은 정기적으로 또는 필요에 따라 서비스를 점검하고 업그레이드해야 합니다. 이를 위해 예고 없이 서비스를 중단할 수 있으며, 합리적인 시간의 중단에 대해서는 책임지지 않습니다. 작업하는 동안 일부 기능을 사용할 수 없거나 느려질 수 있습니다.
4. 다음 중 하나에 해당하면 Orvanel은 예고 없이 회원님에 대한 서비스 제공을 종료할 수 있습니다. 1) 제공한 개인정보가 사실이 아닌 경우, 2) 법률, 국가 정책 또는 이 약관을 위반한 경우. 그때까지 이 약관에 따라 생긴 의무, 특히 게시한 콘텐츠에 대한 책임은 서비스가 종료된 뒤에도 계속됩니다.
5. Orvanel은 장기간 이용하지 않은 경우를 포함해 어떤 이유로든 예고 없이, 회원님이나 제3자에 대한 책임 없이 계정을 종료하고 그 안의 콘텐츠와 파일을 삭제할 수 있습니다. 계정이 종료된 뒤에는 그 안의 콘텐츠와 파일을 복원해 달라고 요구할 수 없으므로, 남기고 싶은 것은 미리 저장해 주세요. 개인정보 보호법에 따른 회원님의 권리는 영향을 받지 않습니다. 회원님도 언제든지 자유롭게 계정을 삭제하고 서비스 이용을 그만둘 수 있습니다.

## 8. 보증

회원님은 자신의 책임으로 서비스를 이용하는 데 동의합니다. 법률이 부여하며 포기할 수 없는 권리는 영향을 받지 않습니다. 보증과 책임에 대해서는 다음이 적용됩니다.

1. 이 약관의 어떤 내용도 Orvanel 자신의 과실로 생긴 손해에 대한 책임을 배제하지 않습니다. 법률상 배제하거나 제한할 수 없는 그 밖의 책임도 마찬가지입니다.
2. Orvanel은 다음을 보증하지 않습니다.
   - 서비스가 회원님의 요구를 충족한다는 것
   - 서비스가 중단 없이 제때 안전하게 오류 없이 제공된다는 것
   - 서비스를 통해 얻은 결과가 정확하고 믿을 만하다는 것
   - 서비스를 통해 얻은 상품, 정보, 그 밖의 자료의 품질이 회원님의 기대에 맞는다는 것
3. 서비스를 통해 자료를 다운로드하거나 다른 방법으로 얻는 것은 회원님의 책임입니다. 그 결과로 생긴 기기 손상이나 데이터 손실은 회원님이 책임집니다. 파일을 열기 전에 유해한 코드가 없는지 직접 확인해 주세요.
4. Orvanel로부터 또는 서비스를 통해 얻은 조언이나 정보는 말이든 글이든 이 약관에 명시되지 않은 보증을 만들어 내지 않습니다. 다른 이용자가 쓴 내용은 특히 그렇습니다. 그것은 그 사람의 견해이며 Orvanel의 견해가 아닙니다.

## 9. 이용자의 행위

1. 회원님은 중화인민공화국 법률을 지켜야 하며, 서비스에서 한 행위와 그 결과에 대해 법적 책임을 집니다. Orvanel은 수사를 위한 기록 제출을 포함해 법률에 따라 사법 당국에 협조합니다. 회원님의 행위가 법률이나 이 약관을 위반하거나 위반할 우려가 있다고 합리적으로 판단하면, Orvanel은 예고 없이 서비스 제공을 종료할 수 있습니다. 이야기 속에서 캐릭터가 하는 일은 현실에서 법을 어기거나 다른 사람을 해치는 핑계가 되지 않습니다.
2. 서비스를 이용해 다음 행위를 해서는 안 됩니다.
   1. 다음과 같은 금지된 정보를 게시하는 행위:
      - 헌법이 정한 기본 원칙에 반대하는 것
      - 국가 안보를 해치거나, 국가 기밀을 누설하거나, 국가 정권을 전복하거나, 국가 통일을 파괴하는 것
      - 국가의 명예와 이익을 해치는 것
      - 민족 간 증오나 차별을 선동하거나 민족 단결을 해치는 것
      - 국가의 종교 정책을 해치거나 사교와 미신을 퍼뜨리는 것
      - 유언비어를 퍼뜨리거나 사회 질서와 안정을 어지럽히는 것
      - 음란물, 포르노, 도박, 폭력, 테러에 관한 내용을 퍼뜨리거나 범죄를 부추기는 것
      - 다른 사람을 모욕하거나 비방하여 정당한 권익을 해치는 것
      - 허위이거나, 사기적이거나, 괴롭히거나, 저속하거나, 그 밖에 불쾌감을 주는 것
      - 그 밖에 중화인민공화국 법률이 제한하거나 금지하는 것
      - Orvanel이 표시하기에 부적절하다고 판단하는 것
   2. 어떤 방식으로든 다른 사람의 정당한 권익을 해치는 행위. 특히 다른 사람의 성명, 초상, 평판, 명예, 사생활과 미성년자에게 주어지는 특별한 보호가 이에 해당합니다.
   3. 다른 사람이나 단체를 사칭하거나 그들과 관련이 있다고 거짓으로 주장하는 행위. 콘텐츠의 출처를 속이거나 Orvanel의 직원 또는 관리자인 척하는 것도 포함됩니다.
   4. 고용 관계에서 알게 된 기밀 정보처럼 공개할 권리가 없는 내용을 전달하는 행위. 계약이나 비밀 유지 의무에 따라 공개할 수 없는 내용도 마찬가지입니다.
   5. 저작권, 특허권, 상표권, 영업 비밀, 그 밖의 재산적 권리를 침해하는 행위. 다른 사람의 시나리오, 번역, 이미지, 룰북을 허락 없이 올리는 것도 이에 해당합니다.
   6. 광고, 스팸, 행운의 편지, 그 밖의 권유를 보내는 행위. 서비스가 그 용도로 마련한 곳에서 자신의 작품을 소개하는 것은 허용됩니다.
   7. 바이러스나 그 밖의 악성 코드를 퍼뜨리는 행위. 다른 사람의 소프트웨어, 하드웨어, 통신을 중단, 파괴, 제한하기 위해 만든 모든 프로그램과 파일이 이에 해당합니다.
   8. 서비스 또는 서비스에 연결된 서버와 네트워크를 방해하는 행위. 그러한 서버와 네트워크의 요건, 절차, 규칙을 무시하는 것도 방해에 해당합니다.
   9. 다른 사람을 스토킹하거나, 신상 정보를 무단으로 공개하거나, 괴롭히는 행위. 다른 이용자에게 그렇게 하도록 부추기는 것도 허용되지 않습니다.
   10. 적용되는 지역 또는 국가의 법률을 위반하는 행위. 고의인지 아닌지를 가리지 않습니다.
   11. 권한 없이 다른 사람의 개인정보, 사이트 내 쪽지, 그 밖의 데이터를 가로채거나, 변조하거나, 수집하거나, 저장하거나, 삭제하는 행위. 콘텐츠에 대한 판단과 그 위험은 회원님의 책임입니다. Orvanel은 위반 콘텐츠를 재량으로 거부하고 삭제할 수 있습니다.
3. 회원님이 게시한 콘텐츠, 서비스 이용 또는 이 약관 위반을 이유로 제3자가 청구를 하면, 회원님은 Orvanel이 손해를 입지 않게 하고 Orvanel이 입은 손실을 배상해야 합니다. 이러한 손실에는 배상금, 벌금, 소송 비용, 합리적인 변호사 비용이 포함됩니다. 또한 회원님은 Orvanel이 그러한 청구에 대응하는 데 협조해야 합니다.

## 10. 지식재산권

1. 회원님은 게시하는 콘텐츠에 대한 권리를 가지고 있음을 보증합니다. 회원님은 Orvanel에 중화인민공화국 법률에 따라 서비스에서 그 콘텐츠를 저장, 표시, 배포, 사용할 수 있는 비독점적 허락을 부여합니다. 이 허락은 무상이며 전 세계에서 유효하고, 복제, 형식 변환, 번역, 발췌 등 서비스 운영에 필요한 행위를 포함합니다. 다른 사람이 그 콘텐츠에 대한 회원님의 권리를 침해하는 경우, 회원님은 권리를 지키기 위한 조치를 Orvanel에 위임하며 이 위임은 언제든지 철회할 수 있습니다.
2. 회원님은 자신의 콘텐츠를 다른 사람이 사용하도록 자유롭게 허락할 수 있습니다. Orvanel에 대한 허락으로 저작권이 이전되지 않으며, 그 콘텐츠를 다른 곳에 공개하는 데에도 지장이 없습니다.
3. Orvanel은 서비스에 필요한 소프트웨어(이하 ‘소프트웨어’)를 사용할 수 있는 개인적이고 양도할 수 없는 비독점적 허락을 회원님에게 부여합니다. 법률이 허용하는 경우를 제외하고 소프트웨어를 복제, 변경, 판매하거나, 역설계하거나, 다른 방법으로 소스 코드를 얻으려 해서는 안 됩니다. 서비스는 Orvanel이 제공하는 인터페이스를 통해서만 이용할 수 있습니다. Orvanel의 서면 허락 없이 자동 프로그램으로 서비스에 접근하거나 그 콘텐츠를 수집해서는 안 되며, 서비스나 소프트웨어에서 파생된 저작물을 만들어서도 안 됩니다.
4. Orvanel과 다른 권리자의 지식재산은 세계저작권협약, 중화인민공화국의 저작권법, 상표법, 특허법, 반부정당경쟁법 및 그 밖의 법률로 보호됩니다. 이를 침해한 사람은 해당 법률에 따라 책임을 집니다. Orvanel의 이름, 로고, 디자인을 허락 없이 Orvanel과 관련이 있는 것처럼 사용해서는 안 됩니다. 서비스에 있는 글, 이미지, 음성, 동영상, 소프트웨어는 권리자나 법률이 허용하는 범위에서만 사용할 수 있습니다.
5. 다운로드를 허용하고 시나리오 파일을 업로드하면 Orvanel이 그 파일을 저장하고 제공하는 것을 허락하게 됩니다. 시나리오에 선택한 라이선스(예: 모든 권리 보유, 크리에이티브 커먼즈 라이선스)는 다운로드하는 사람을 구속합니다. 다른 작가의 시나리오를 올리는 사람은 작가가 재배포를 허용하는 라이선스로 그 시나리오를 공개했는지 확인하고, 그 라이선스와 출처를 기록해야 합니다. 작가는 ‘저작권’ 페이지의 절차에 따라 언제든지 삭제를 요청할 수 있습니다. 거짓 라이선스나 출처를 기재한 사람은 작가에 대해 그 책임을 집니다. 나중에 파일을 삭제하거나 라이선스를 변경해도, 그 전에 당시의 라이선스에 따라 다른 사람이 얻은 사본에는 영향을 주지 않습니다.

## 11. 이용자 자신의 권리 존중

1. Orvanel은 다른 사람의 권리를 존중하며 이용자에게도 같은 태도를 요청합니다. 여기에는 저작권과 상표권뿐 아니라 성명, 초상, 명예, 사생활에 관한 권리도 포함됩니다.
2. 다른 사람의 권리가 침해되면 Orvanel은 예고 없이 해당 콘텐츠를 삭제하거나 해당 계정의 사용을 종료할 수 있습니다. 다른 사람의 권리를 거듭 침해한 이용자는 계정을 영구히 잃을 수 있습니다.
3. 회원님의 권리가 침해되면 제공된 안내에 따라 신고할 수 있습니다. Orvanel은 법률에 따라 신고를 처리합니다. 해당 콘텐츠를 찾고 신고를 판단할 수 있을 만큼 자세한 정보를 알려 주세요. 저작권에 대해서는 ‘저작권’ 페이지의 안내를 따라 주세요. 그 밖의 경우에는 신고 기능을 이용할 수 있습니다.

## 12. 국제적 이용

서비스는 전 세계에서 이용할 수 있습니다. 회원님은 온라인 행위와 콘텐츠에 관한 현지 법률, 그리고 중화인민공화국 또는 거주 국가나 지역 밖으로 정보를 전송하는 것에 관한 법률을 지켜야 합니다. 어떤 규정이 적용되는지 확인하는 것은 회원님의 책임입니다. 서비스 이용이 허용되지 않는 곳에서는 이용하지 마세요.

## 13. 미성년자

미성년자는 법정 보호자와 함께 이 약관을 읽고 보호자의 동의를 받아 서비스를 이용해야 합니다. 미성년자와 보호자는 법률과 이 약관에 따라 책임을 집니다. 보호자는 미성년자가 서비스를 어떻게 이용하는지, 자신에 대해 무엇을 공개하는지 살펴 주세요.
`,
};
