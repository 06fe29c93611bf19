import { View } from 'react-native';
import { SITE } from '@/platform/config';
import type { CardPalette } from '../colours/cardPalette';
import { meanLuminance, readableOn } from '../colours/contrast';
import type { CoverTones } from '../colours/useCoverTones';
import type { RecruitCardModel } from '../model/recruitCardModel';
import { CardText } from './CardText';
import { FittedColumn } from './FittedColumn';
import { Gradient } from './Gradient';
import { fitHeadline, fitTitle, isNarrow, px, titleEms } from './measures';
import { PrintedCover } from './PrintedCover';
import { QrTile } from './QrTile';

const WIDTH = 1200;
const HEIGHT = 800;
const BAND = 72;
const MARGIN = 64;
const COLUMN = 560;
const FADE = 340;
const PAPER = '#eef0ec';

interface InkCardProps {
  model: RecruitCardModel;
  palette: CardPalette;
  tones: CoverTones;
}

interface InkPartProps {
  model: RecruitCardModel;
  palette: CardPalette;
  /** What the card is printed on, and with. */
  ground: string;
  fg: string;
}

/** A print in two inks. A dark cover turns paper and ink around. */
export function InkCard({ model, palette, tones }: InkCardProps) {
  const { coverUrl, recruit, qr } = model;
  const { background } = palette;
  const samples = coverUrl ? tones.region(0, 0, 0.45, 1) : [];
  const isDark = samples.length > 0 && meanLuminance(samples) < 0.3;
  const [ground, fg] = isDark ? [background, PAPER] : [PAPER, background];
  const inks = { model, palette, ground, fg };
  const picture = { position: 'absolute', top: 0, height: px(HEIGHT - BAND) } as const;
  return (
    <View style={{ width: px(WIDTH), height: px(HEIGHT), backgroundColor: ground, overflow: 'hidden' }}>
      {coverUrl ? (
        <>
          <PrintedCover uri={coverUrl} dark={background} light={PAPER} style={[picture, { right: 0, width: px(780) }]} />
          <View style={[picture, { left: px(420), width: px(FADE) }]}>
            <Gradient
              width={FADE}
              height={HEIGHT - BAND}
              from={[0, 0]}
              to={[1, 0]}
              stops={[
                { at: 0, color: ground },
                { at: 0.35, color: ground, opacity: 0xd9 / 255 },
                { at: 1, color: ground, opacity: 0 },
              ]}
            />
          </View>
        </>
      ) : (
        <View style={{ position: 'absolute', right: px(30), top: px(60), width: px(640) }}>
          <CardText
            // No word may break.
            size={Math.min(...recruit.split(' ').map((word) => fitTitle(word, 640, 1, [220, 180, 150, 120])))}
            weight={900}
            leading={1}
            lines={2}
            align="right"
            color={`${fg}14`}
          >
            {recruit}
          </CardText>
        </View>
      )}
      <InkText {...inks} />
      {!!qr && (
        <View style={{ position: 'absolute', right: px(48), bottom: px(108) }}>
          <QrTile value={qr} size={132} dark={background} light={PAPER} padding={6} />
        </View>
      )}
      <InkBand {...inks} />
    </View>
  );
}

function InkText({ model, palette, ground, fg }: InkPartProps) {
  const { system, serial, title, tags, dates, formatName, duration, players } = model;
  const size = fitHeadline(title, COLUMN, { one: [120, 104, 92], lines: 3, several: [80, 70, 60, 52] });
  // Square letters fill their lines, so that these would touch.
  const leading = isNarrow(title) ? 1.04 : 1.12;
  return (
    <FittedColumn left={MARGIN} top={60} width={COLUMN} height={628}>
      <CardText size={22} lines={1} color={fg} style={{ opacity: 0.75 }}>{`${system} / ${serial}`}</CardText>
      <CardText size={size} weight={900} leading={leading} lines={3} color={fg} style={{ marginTop: px(18) }}>
        {title}
      </CardText>
      {tags.length > 0 && (
        <CardText size={24} lines={1} color={fg} style={{ marginTop: px(14), opacity: 0.7 }}>
          {tags.join(' · ')}
        </CardText>
      )}
      <View style={{ marginTop: 'auto', paddingTop: px(18) }}>
        <CardText size={28} lines={1} color={fg}>
          {[formatName, duration, players].filter(Boolean).join(' / ')}
        </CardText>
        <InkCall model={model} palette={palette} ground={ground} fg={fg} />
        <View style={{ marginTop: px(40), flexDirection: 'row', alignItems: 'center', gap: px(16) }}>
          <CardText size={20} weight={700} color={fg} style={{ flexShrink: 0 }}>01</CardText>
          <View style={{ width: px(64), height: px(1.5), backgroundColor: palette.accent }} />
          <CardText size={20} lines={1} color={fg} style={{ flex: 1, opacity: 0.75 }}>
            {dates.slice(1).join(' · ') || SITE}
          </CardText>
        </View>
      </View>
    </FittedColumn>
  );
}

function InkCall({ model: { recruit, dates }, palette, ground, fg }: InkPartProps) {
  const [first] = dates;
  // What the word beside it leaves, by the same estimate.
  const room = 418 - 26 * titleEms(recruit);
  return (
    <View style={{ marginTop: px(22), flexDirection: 'row', gap: px(14) }}>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: px(12),
          paddingVertical: px(12),
          paddingHorizontal: px(22),
          backgroundColor: fg,
        }}
      >
        <CardText size={26} weight={700} color={ground} lines={1}>{recruit}</CardText>
        <CardText size={26} weight={700} color={readableOn(fg, palette.accent)}>→</CardText>
      </View>
      {!!first && (
        <View
          style={{
            flexShrink: 1,
            justifyContent: 'center',
            paddingHorizontal: px(20),
            borderWidth: px(1.5),
            borderColor: fg,
          }}
        >
          <CardText size={fitTitle(first, room, 1, [26, 22, 19, 16])} weight={700} lines={2} color={fg}>
            {first}
          </CardText>
        </View>
      )}
    </View>
  );
}

function InkBand({ model: { contact, tools, conditions }, palette, ground, fg }: InkPartProps) {
  return (
    <View
      style={{
        position: 'absolute',
        left: 0,
        bottom: 0,
        width: px(WIDTH),
        height: px(BAND),
        flexDirection: 'row',
        alignItems: 'center',
        gap: px(24),
        paddingHorizontal: px(MARGIN),
        backgroundColor: fg,
      }}
    >
      <CardText size={22} lines={1} color={ground} style={{ flex: 1 }}>
        {[contact, tools, conditions].filter(Boolean).join(' / ')}
      </CardText>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: px(12) }}>
        <View
          style={{ width: px(8), height: px(8), backgroundColor: palette.accent, transform: [{ rotate: '45deg' }] }}
        />
        <CardText size={22} color={ground} style={{ opacity: 0.75 }}>{SITE}</CardText>
      </View>
    </View>
  );
}
