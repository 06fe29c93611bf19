/*
 * Lays out the narrow right part of the ticket: who is sought, the dates, boxes with the main
 * facts, extras, contact and a foot. Whether the model has a QR code decides the lower half: with
 * one, the contact stands beside it in the foot; without, it stands higher up and the foot shows a
 * barcode. Sizes for `fitTitle` and the column are in design pixels, while styles go through `px`.
 */
import { View } from 'react-native';
import { SITE } from '@/platform/config';
import type { CardPalette } from '../../colours/cardPalette';
import { readableOn } from '../../colours/contrast';
import type { RecruitCardModel } from '../../model/recruitCardModel';
import { Barcode } from '../Barcode';
import { CardText } from '../CardText';
import { FittedColumn } from '../FittedColumn';
import { fitTitle, px } from '../measures';
import { QrTile } from '../QrTile';

const WIDTH = 348;

interface StubProps {
  model: RecruitCardModel;
  palette: CardPalette;
}

export function TicketStub({ model, palette }: StubProps) {
  const { recruit, labels, dates, tools, conditions, contact, qr } = model;
  const { text, muted, line } = palette;
  // Worked out once and handed to the foot, so that the name and the contact share one readable
  // colour wherever the contact stands.
  const accent = readableOn(palette.background, palette.accent);
  // The first date is set large, at most two more follow small, and further ones are left out. The
  // first is fitted to one line but may take two: beyond 12 wide letters not even 26 fits, so it
  // wraps at that size.
  const [first, ...others] = dates;
  return (
    <FittedColumn left={1106} top={48} width={WIDTH} height={512}>
      <CardText size={fitTitle(recruit, WIDTH, 1, [44, 38, 32, 26])} weight={900} lines={1} color={accent}>
        {recruit}
      </CardText>
      <View style={{ height: px(1), marginTop: px(14), marginBottom: px(18), backgroundColor: line }} />
      <CardText size={17} weight={700} spacing={3} color={muted}>{labels.dates}</CardText>
      {!!first && (
        <CardText
          size={fitTitle(first, WIDTH, 1, [42, 36, 30, 26])}
          weight={700}
          lines={2}
          color={text}
          style={{ marginTop: px(8) }}
        >
          {first}
        </CardText>
      )}
      {others.slice(0, 2).map((date, index) => (
        <CardText key={index} size={20} lines={1} color={muted} style={{ marginTop: px(4) }}>{date}</CardText>
      ))}
      <StubFacts model={model} palette={palette} />
      <View style={{ marginTop: px(20), gap: px(4) }}>
        {[tools, conditions].filter(Boolean).map((extra, index) => (
          <CardText key={index} size={20} lines={1} color={muted}>{extra}</CardText>
        ))}
      </View>
      {!qr && !!contact && (
        <CardText size={23} weight={700} lines={2} color={accent} style={{ marginTop: px(12) }}>{contact}</CardText>
      )}
      <View style={{ marginTop: 'auto', paddingTop: px(16) }}>
        <StubFoot model={model} palette={palette} accent={accent} />
      </View>
    </FittedColumn>
  );
}

/**
 * Boxes of equal width in one row, for those facts that have a value.
 */
function StubFacts({ model, palette: { line, muted, text } }: StubProps) {
  const { labels, formatName, duration, players } = model;
  const facts = [
    { label: labels.format, value: formatName },
    { label: labels.duration, value: duration },
    { label: labels.players, value: players },
  ].filter(({ value }) => value);
  // Gaps of 10 come off first: three boxes get (348 - 20) / 3, about 109 pixels, and two get 169.
  // Without facts this is Infinity, but then no box uses it. The text is fitted to 12 less, for
  // the padding; the 4% that `fitTitle` keeps free covers the borders.
  const width = (WIDTH - (facts.length - 1) * 10) / facts.length;
  return (
    <View style={{ marginTop: px(24), flexDirection: 'row', gap: px(10) }}>
      {facts.map(({ label, value }) => (
        <View
          key={label}
          style={{
            width: px(width),
            alignItems: 'center',
            gap: px(4),
            paddingVertical: px(8),
            paddingHorizontal: px(6),
            borderWidth: px(1.5),
            borderRadius: px(6),
            borderColor: line,
          }}
        >
          <CardText size={16} color={muted}>{label}</CardText>
          {/* "about 4–5 hours" is too long for one line. */}
          <CardText
            size={fitTitle(value, width - 12, 1, [26, 22, 19, 16])}
            weight={700}
            lines={2}
            align="center"
            color={text}
          >
            {value}
          </CardText>
        </View>
      ))}
    </View>
  );
}

function StubFoot({ model: { qr, serial, contact }, palette, accent }: StubProps & { accent: string }) {
  const { background, text, muted } = palette;
  // A fragment adds no box of its own, so the parent arranges the two marks: side by side under
  // the barcode, stacked beside the QR code.
  const marks = (
    <>
      <CardText size={15} color={muted}>{serial}</CardText>
      <CardText size={15} color={muted}>{SITE}</CardText>
    </>
  );
  if (!qr) {
    return (
      <>
        <Barcode seed={serial} width={px(WIDTH)} height={px(30)} color={text} />
        <View style={{ marginTop: px(8), flexDirection: 'row', justifyContent: 'space-between' }}>{marks}</View>
      </>
    );
  }
  // The contact is drawn here only, as the stub leaves it out when there is a QR code.
  return (
    <View style={{ flexDirection: 'row', alignItems: 'flex-end', gap: px(16) }}>
      <View style={{ flex: 1, gap: px(4) }}>
        <CardText size={21} weight={700} lines={3} color={accent} style={{ marginBottom: px(8) }}>{contact}</CardText>
        {marks}
      </View>
      <QrTile value={qr} size={100} dark={background} light="#ffffff" padding={4} radius={6} />
    </View>
  );
}
