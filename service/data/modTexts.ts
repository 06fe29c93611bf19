interface Texts {
  places: readonly string[];
  things: readonly string[];
  title(place: string, thing: string): string;
  openings: readonly string[];
  hooks: readonly string[];
}

/** What scenario titles and descriptions are put together from, by the language they were written in. */
export const MOD_TEXTS: Readonly<Record<string, Texts>> = {
  zh: {
    places: ['雾港', '旧书店', '无人车站', '雪原', '第七病栋', '海底', '钟楼', '深巷', '盐湖', '戏台', '白塔', '渡口'],
    things: ['来信', '回声', '晚宴', '第十三把椅子', '告别式', '借书人', '灯', '谎言', '末班车', '摇篮曲', '镜子', '守夜人'],
    title: (place, thing) => `${place}的${thing}`,
    openings: [
      '一封没有寄件人的信，把你们带到了这里。',
      '葬礼结束后，死者打来了电话。',
      '停电的第三个晚上，街上只剩下你们还醒着。',
    ],
    hooks: [
      '剧本包含三张手绘地图和一份时间表，适合两次短团。',
      '推荐技能：侦查、图书馆使用、聆听。有后日谈。',
      '含有家庭暴力与溺水描写，请带团人事先说明。',
    ],
  },
  en: {
    places: ['Harbour', 'Orchard', 'Lighthouse', 'Ninth Floor', 'Salt Road', 'Winter Fair', 'Observatory', 'Canal', 'Drowned Chapel', 'Night Train', 'Greenhouse', 'Border Inn'],
    things: ['Last Guest', 'Inheritance', 'Long Silence', 'Borrowed Name', 'Third Bell', 'Quiet War', 'Missing Hour', 'Promise', 'Lamplighter', 'Understudy', 'Tide', 'Witness'],
    title: (place, thing) => `The ${thing} of the ${place}`,
    openings: [
      'Every year the town votes on who to forget. This year the ballot has your names on it.',
      'The lighthouse has been dark for forty years. Last night it answered a signal.',
      'You were hired to catalogue the estate, not to meet the heirs.',
    ],
    hooks: [
      'A slow investigation for one evening, with six pages of handouts and a map to draw on.',
      'Runs well without preparation. Contains body horror and one very stubborn goose.',
      'Written for players who like to talk; there is a single fight, and it can be avoided.',
    ],
  },
  ja: {
    places: ['海辺の教室', '終電', '硝子の庭', '星見台', '水底', '九龍横丁', '雪の宿', '廃線', '祭りの夜', '屋上', '白い部屋', '月蝕'],
    things: ['約束', '忘れもの', '葬列', '観測者', '手紙', '嘘つき', '子守唄', '標本', '影法師', '晩餐', '帰り道', 'かくれんぼ'],
    title: (place, thing) => `${place}の${thing}`,
    openings: [
      '目が覚めると、あなたたちは見知らぬ駅のホームに立っていた。',
      '十年前に埋めたタイムカプセルから、昨日の日付の手紙が出てきた。',
      'この街では、雨の日に名前を呼ばれても振り返ってはいけない。',
    ],
    hooks: [
      '所要時間：ボイスで4〜5時間。秘匿HOあり、継続探索者も歓迎です。',
      '推奨技能は目星と聞き耳。ロスト率は低め、後味は選択しだい。',
      '初めてのKPでも回しやすいよう、描写例を多めに入れています。',
    ],
  },
  ko: {
    places: ['안개 항구', '막차', '유리 온실', '폐교', '겨울 별장', '오래된 극장', '달의 뒷면', '소금 창고', '골목 끝', '등대', '비 오는 서점', '지하 3층'],
    things: ['편지', '약속', '마지막 손님', '거짓말', '자장가', '목격자', '장례식', '그림자', '만찬', '유언', '숨바꼭질', '귀갓길'],
    title: (place, thing) => `${place}의 ${thing}`,
    openings: ['장례식이 끝난 밤, 고인에게서 메시지가 도착했다.', '이 마을에는 열세 번째 달이 있다.'],
    hooks: ['텍스트 세션 기준 6시간. 비밀 핸드아웃이 있습니다.', '추천 기능: 관찰, 듣기. 초보 수호자도 쉽게 진행할 수 있어요.'],
  },
};
