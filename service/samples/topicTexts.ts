import type { TextLanguage } from './sentences';

/** What members ask and tell one another in the forum: title and text. */
export const TOPIC_TEXTS: Record<TextLanguage, readonly (readonly [title: string, content: string])[]> = {
  en: [
    [
      'How do you end a session that has run late?',
      'It is half past one, the players are in the cellar, and two of them have work in the morning.\n\nI usually stop **before** the door opens. They hate me for it, and they all come back next week. What do you do?',
    ],
    [
      'Looking for a horror scenario without jump scares',
      'My sister wants to play, and she does not like sudden noises. Slow dread is fine. Candles are fine.\n\n- three players\n- one evening\n- no spiders, please',
    ],
    [
      'My players befriended the monster',
      'It was supposed to be the final fight. They gave it a name, a scarf and a job at the library.\n\nI have four sessions of notes that I can throw away now, and I have never been happier.',
    ],
    [
      'Show me your handouts!',
      'I have started to age mine with tea and a very low oven. Do not leave the kitchen while you do it.\n\nWhat do yours look like?',
    ],
    [
      'First time as keeper tomorrow, help!',
      'I have read the scenario three times, drawn the map twice and slept once.\n\n1. Do I read the room descriptions aloud?\n2. What if nobody looks under the bed?\n3. Is it bad that I already like the villain best?',
    ],
    ['What is the longest campaign you have finished?', 'Ours ended last night after six years. Two marriages, one move abroad, eleven characters. Nobody wanted to put the dice away.'],
    ['Do you let players read the rules for sanity?', 'At my table they know the numbers but not the tables. I wonder whether it would be more frightening the other way round.'],
    ['A list of small noises for old houses', 'Steal whatever you like:\n\n- a tap that drips in threes\n- somebody turning a page upstairs\n- the lift, arriving, empty\n- your own ringtone, in the wall\n\nAdd yours below.'],
  ],
  zh: [
    ['带团第一次冷场怎么办？', '昨晚大家突然都不说话了，整整两分钟。我也不知道是气氛太好还是太无聊。\n\n你们遇到冷场会主动推剧情，还是**等**？'],
    ['求推荐适合两个人的短团', '室友想入坑，只有我们两个人，周末下午三四个小时。\n\n- 恐怖可以，血腥不行\n- 最好不用准备太多东西'],
    ['你们的骰子有名字吗', '我那颗蓝色的叫“算了吧”。上周它连续掷出三个大失败，现在在冰箱里反省。'],
    ['长团开到第三年，说点心里话', '三年里换过两个城市，散过一次，又重新聚起来。\n\n写日志的人从来没有缺席过，谢谢你。下周六，老时间，老地方。'],
    ['如何优雅地劝玩家放下那把斧头', '他从第一幕就拿着，见谁都想劈。NPC 已经不敢开门了。\n\n各位都是怎么处理的？'],
    ['分享一个整理线索卡的方法', '正面写线索，背面写“谁会知道这件事”。卡关的时候翻过来看，总能找到一个合适的人把线索说出来。'],
    ['文字团一晚上能跑多少字？', '我们昨天四个人打了两万字，剧情推进了……一条走廊。\n\n想知道大家的速度，给我一点安慰。'],
    ['第一次被玩家的推理吓到', '他们只凭一张车票就猜出了结局。我面不改色地喝了口水，然后偷偷改了凶手。\n\n这样算作弊吗？'],
  ],
  'zh-Hant': [
    ['大家都怎麼整理跑團紀錄？', '我現在是錄音之後慢慢打字，一次要花整個星期天。有沒有更輕鬆的辦法？'],
    ['第一次當守密人的心得', '準備了三十頁，用到的只有兩頁。\n\n最好的一幕是玩家自己加的，我只是點了點頭。'],
    ['有沒有適合雨天的劇本', '窗外下了一個星期的雨，很想順勢開一團。室內、安靜、最好有貓。'],
    ['地圖要畫到多細？', '每次都忍不住連茶杯都畫上去，結果玩家只問：「門在哪裡？」'],
  ],
  ja: [
    ['初めてのKP、準備のコツを教えてください', '来週、初めてシナリオを回します。本文は三回読みました。\n\n- 描写はそのまま読み上げても大丈夫？\n- 時間が押したら、どこを削りますか？'],
    ['秘匿HOのある卓、どう募集していますか', '配役の相談をすると、それだけで秘密が少し漏れてしまいます。皆さんはどこまで事前に伝えていますか？'],
    ['うちの探索者を紹介させてください', '職業は古書修復師。**左手だけ**いつも手袋をしています。\n\n理由はまだ誰にも話していません。私も知りません。'],
    ['セッション後の感想会が本編より長い問題', '昨夜は本編四時間、感想会五時間でした。後悔はしていません。'],
    ['ダイスの出目が悪いときの言い訳を集めています', '「机が傾いていた」「月が近かった」「さっき褒めたせいで照れた」\n\n続きをどうぞ。'],
    ['効果音、使っていますか？', '雨と時計だけで十分だと思っていたのに、足音を一度入れたら戻れなくなりました。'],
  ],
  ko: [
    ['초보 수호자에게 추천하는 시나리오는?', '다음 달에 처음으로 진행을 맡아요. 플레이어 세 명, 음성으로 네 시간 정도입니다.\n\n인물이 너무 많지 않으면 좋겠어요.'],
    ['주사위가 저를 미워합니다', '어제 열두 번 굴려서 아홉 번 실패했습니다. 탐사자는 계단에서 세 번 넘어졌고요.\n\n새 주사위를 사면 나아질까요?'],
    ['세션 중 간식 추천해 주세요', '조건은 하나, 시트에 기름이 묻지 않을 것. 지금까지는 귤이 1위입니다.'],
    ['탐사자 일기를 쓰는 분 계신가요?', '세션이 끝나면 탐사자의 시점으로 한 쪽씩 쓰고 있어요. 다음 세션 전에 읽으면 금방 몰입됩니다.'],
    ['비밀 핸드아웃, 언제 나눠 주시나요?', '저는 이틀 전에 보내는데 다들 시작 오 분 전에 읽더라고요. 좋은 방법이 있을까요?'],
  ],
};
