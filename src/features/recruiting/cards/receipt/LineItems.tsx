/*
 * Lists the facts of a recruiting card like the lines of a till receipt, with a QR code beside
 * them if the model has one. Empty facts are dropped first, and each one left becomes a numbered
 * row of label, dashed leader and value. The leader is exported too, as a dashed rule of its own.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { RecruitCardModel } from '../../model/recruitCardModel';
import { CardText } from '../CardText';
import { px } from '../measures';
import { QrTile } from '../QrTile';
import { BODY, GREY, INK, PAPER } from './receiptLook';

/** What the till has counted: only what is known, numbered as shown. */
export function LineItems({ model }: { model: RecruitCardModel }) {
  const { labels, formatName, duration, players, tools, conditions, qr } = model;
  // Filtered before the rows are numbered, so a missing duration leaves no gap: the players move
  // up to #02.
  const items = [
    { label: labels.format, value: formatName },
    { label: labels.duration, value: duration },
    { label: labels.players, value: players },
    { label: labels.tools, value: tools },
    { label: labels.conditions, value: conditions },
  ].filter(({ value }) => value);
  // The label never shrinks, so the value's width is capped: about 366 pixels beside a QR code,
  // 541 without.
  const room = px(BODY * (qr ? 0.42 : 0.62));
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: px(28) }}>
      <View style={{ flex: 1, paddingTop: px(10) }}>
        {items.map(({ label, value }, index) => (
          <View key={label} style={{ marginTop: px(8) }}>
            <CardText size={13} color={GREY}>{`#${String(index + 1).padStart(2, '0')}`}</CardText>
            <View style={{ flexDirection: 'row', alignItems: 'flex-end', gap: px(14) }}>
              <CardText size={24} weight={700} color={INK} style={{ flexShrink: 0 }}>{label}</CardText>
              <Dashed color={GREY} style={{ flex: 1, marginBottom: px(8), opacity: 1 }} />
              <CardText size={22} lines={1} color={INK} style={{ maxWidth: room }}>{value}</CardText>
            </View>
          </View>
        ))}
      </View>
      {!!qr && <QrTile value={qr} size={150} dark={INK} light={PAPER} />}
    </View>
  );
}

/**
 * The caller's style comes last and wins, which is how the leaders above get full opacity instead
 * of 0.55.
 */
export function Dashed({ color = INK, style }: { color?: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[{ height: 0, borderTopWidth: px(2), borderStyle: 'dashed', borderColor: color, opacity: 0.55 }, style]} />
  );
}
