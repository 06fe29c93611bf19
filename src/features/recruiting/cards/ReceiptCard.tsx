import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { SITE } from '@/platform/config';
import type { CardPalette } from '../colours/cardPalette';
import type { RecruitCardModel } from '../model/recruitCardModel';
import { Barcode } from './Barcode';
import { CardText } from './CardText';
import { FittedColumn } from './FittedColumn';
import { fitTitle, px, SERIF } from './measures';
import { PrintedCover } from './PrintedCover';
import { Dashed, LineItems } from './receipt/LineItems';
import { BODY, GREY, INK, PAPER } from './receipt/receiptLook';
import { PAPER_EDGES, RECEIPT_HEIGHT, RECEIPT_WIDTH, receiptOutline } from './receipt/receiptOutline';
import { Stamp } from './receipt/Stamp';

const SIZE = { width: px(RECEIPT_WIDTH), height: px(RECEIPT_HEIGHT) };
const { left, top, right, bottom } = PAPER_EDGES;
const PICTURE = 400;
const BODY_TOP = top + PICTURE + 34;
/** Keeps the last line clear of the bites along the lower edge. */
const ABOVE_BITES = 34;

interface ReceiptCardProps {
  model: RecruitCardModel;
  palette: CardPalette;
}

/** A slip of paper from a till. */
export function ReceiptCard({ model, palette }: ReceiptCardProps) {
  return (
    <View style={SIZE}>
      <Svg {...SIZE} viewBox={`0 0 ${RECEIPT_WIDTH} ${RECEIPT_HEIGHT}`} style={{ position: 'absolute' }}>
        <Path d={receiptOutline} fill={PAPER} />
      </Svg>
      <ReceiptTop model={model} />
      <ReceiptBody model={model} palette={palette} />
    </View>
  );
}

function ReceiptTop({ model: { coverUrl, system, recruit } }: { model: RecruitCardModel }) {
  const box = { position: 'absolute', left: px(left), top: px(top), width: px(right - left), height: px(PICTURE) } as const;
  if (coverUrl) return <PrintedCover uri={coverUrl} dark={INK} light={PAPER} style={box} />;
  return (
    <View
      style={[box, { justifyContent: 'flex-end', paddingHorizontal: px(64), paddingBottom: px(48), backgroundColor: INK }]}
    >
      <CardText size={22} spacing={6} color={PAPER} style={{ opacity: 0.7 }}>{system}</CardText>
      <CardText size={fitTitle(recruit, BODY, 1, [150, 128, 108, 92])} family={SERIF} lines={1} color={PAPER}>
        {recruit}
      </CardText>
    </View>
  );
}

function ReceiptBody({ model, palette }: ReceiptCardProps) {
  const { title, labels, contact, serial } = model;
  return (
    <FittedColumn left={left + 64} top={BODY_TOP} width={BODY} height={bottom - ABOVE_BITES - BODY_TOP}>
      <CardText
        size={fitTitle(title, BODY, 2, [84, 74, 64, 56, 48, 42])}
        weight={700}
        family={SERIF}
        leading={1.12}
        lines={2}
        align="center"
        color={INK}
      >
        {title}
      </CardText>
      <MetaLine model={model} />
      <Dashed style={{ marginTop: px(22) }} />
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          paddingVertical: px(18),
        }}
      >
        <Dates model={model} />
        <Stamp word={model.recruit} color={palette.deep} />
      </View>
      <Dashed />
      <LineItems model={model} />
      <View
        style={{
          marginTop: px(22),
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          gap: px(24),
          paddingVertical: px(12),
          paddingHorizontal: px(20),
          backgroundColor: INK,
        }}
      >
        <CardText size={22} color={PAPER} style={{ flexShrink: 0 }}>{`✓ ${labels.contact}`}</CardText>
        <CardText size={22} weight={700} lines={1} color={PAPER}>{contact}</CardText>
      </View>
      <View style={{ marginTop: px(22), alignItems: 'center', gap: px(6) }}>
        <Barcode seed={serial} width={px(420)} height={px(46)} color={INK} />
        <CardText size={15} spacing={4} color={GREY}>{SITE}</CardText>
      </View>
    </FittedColumn>
  );
}

function MetaLine({ model: { system, serial, tags } }: { model: RecruitCardModel }) {
  return (
    <View
      style={{
        marginTop: px(12),
        flexDirection: 'row',
        flexWrap: 'wrap',
        alignItems: 'baseline',
        justifyContent: 'center',
        columnGap: px(18),
      }}
    >
      {[system, serial, ...tags.slice(0, 3).map((tag) => `[${tag}]`)].map((entry, index) => (
        <CardText key={index} size={18} color={GREY}>{entry}</CardText>
      ))}
    </View>
  );
}

function Dates({ model: { labels, dates } }: { model: RecruitCardModel }) {
  const width = BODY - 190;
  const [first, ...others] = dates;
  return (
    <View style={{ width: px(width) }}>
      <CardText size={16} spacing={4} color={GREY}>{labels.dates}</CardText>
      {!!first && (
        <CardText size={fitTitle(first, width, 1, [42, 36, 30, 26])} weight={700} lines={1} color={INK}>{first}</CardText>
      )}
      {others.slice(0, 2).map((date, index) => (
        <CardText key={index} size={20} lines={1} color={GREY}>{date}</CardText>
      ))}
    </View>
  );
}
