import { View } from 'react-native';
import { SITE } from '@/platform/config';
import type { CardPalette } from '../colours/cardPalette';
import { readableOn } from '../colours/contrast';
import type { RecruitCardModel } from '../model/recruitCardModel';
import { CardPicture } from './CardPicture';
import { CardText } from './CardText';
import { FittedColumn } from './FittedColumn';
import { Gradient } from './Gradient';
import { fitTitle, px, SERIF } from './measures';
import { codeSide, QrTile } from './QrTile';

const WIDTH = 1200;
const HEIGHT = 675;
const COVER = 620;
const FADE = 480;
const SHADE = 203;
const OVERHANG = 3;
const CODE = 124;

interface CinemaCardProps {
  model: RecruitCardModel;
  palette: CardPalette;
}

/** A wide film poster: the cover fades into the dark beside the title. */
export function CinemaCard({ model, palette }: CinemaCardProps) {
  const { coverUrl, system, recruit, title, tags, qr } = model;
  const { background, text, muted } = palette;
  // What a long link adds to the code is taken from the column beside it.
  const width = Math.min(coverUrl ? 600 : 920, 920 + CODE - codeSide(qr, CODE));
  const size = fitTitle(title, width, 2, [76, 66, 56, 48, 40]);
  const accent = readableOn(background, palette.accent);
  return (
    <View style={{ width: px(WIDTH), height: px(HEIGHT), backgroundColor: background, overflow: 'hidden' }}>
      <CinemaBackdrop coverUrl={coverUrl} palette={palette} />
      <FittedColumn left={72} top={64} width={width} height={555}>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: px(18) }}>
          <View style={{ width: px(36), height: px(2), backgroundColor: accent }} />
          <CardText size={16} color={muted}>{system}</CardText>
          <CardText size={16} weight={700} color={accent}>{recruit}</CardText>
        </View>
        <CardText
          size={size}
          family={SERIF}
          leading={1.16}
          spacing={2}
          lines={3}
          color={text}
          style={{ marginTop: px(28) }}
        >
          {title}
        </CardText>
        {tags.length > 0 && (
          <CardText size={17} lines={1} color={muted} style={{ marginTop: px(18) }}>
            {tags.join('  ／  ')}
          </CardText>
        )}
        <CinemaFoot model={model} palette={palette} width={width} accent={accent} />
      </FittedColumn>
      {!!qr && (
        <View style={{ position: 'absolute', right: px(40), bottom: px(40) }}>
          <QrTile value={qr} size={CODE} dark={background} light="#ffffff" padding={6} radius={8} />
        </View>
      )}
    </View>
  );
}

function CinemaBackdrop({ coverUrl, palette: { glow, background } }: { coverUrl: string | null; palette: CardPalette }) {
  const stops = [
    { at: 0, color: glow },
    { at: 1, color: background },
  ];
  if (!coverUrl) return <Gradient width={WIDTH} height={HEIGHT} from={[0.8, 0.3]} to={[0, 1]} stops={stops} />;
  return (
    <>
      <Gradient width={WIDTH} height={HEIGHT} from={[0.18, 0.24]} to={[1, 1]} stops={stops} />
      <View style={{ position: 'absolute', right: 0, top: 0, width: px(COVER), height: px(HEIGHT), overflow: 'hidden' }}>
        <CardPicture url={coverUrl} />
      </View>
      {/* The shades reach below the card: shrunk to the screen, the cover would shine through at its edge. */}
      <View style={{ position: 'absolute', left: px(440), top: 0, width: px(FADE), bottom: px(-OVERHANG) }}>
        <Gradient
          width={FADE}
          height={HEIGHT}
          from={[0, 0]}
          to={[1, 0]}
          stops={[
            { at: 0, color: background, opacity: 0 },
            { at: 0.29, color: background },
            { at: 0.52, color: background, opacity: 0.8 },
            { at: 1, color: background, opacity: 0 },
          ]}
        />
      </View>
      <View style={{ position: 'absolute', right: 0, bottom: px(-OVERHANG), width: px(COVER), height: px(SHADE) }}>
        <Gradient
          width={COVER}
          height={SHADE}
          from={[0, 0]}
          to={[0, 1]}
          stops={[
            { at: 0, color: background, opacity: 0 },
            { at: 1, color: background, opacity: 0.6 },
          ]}
        />
      </View>
    </>
  );
}

/** When, how and with whom, at the bottom of the column. */
function CinemaFoot({ model, palette, width, accent }: CinemaCardProps & { width: number; accent: string }) {
  const { dates, format, players, tools, conditions, contact } = model;
  const { text, muted, line } = palette;
  const [first, ...others] = dates;
  return (
    <View style={{ marginTop: 'auto', paddingTop: px(18) }}>
      {!!first && (
        <CardText size={fitTitle(first, width, 1, [38, 32, 27])} weight={700} lines={2} color={text}>
          {first}
        </CardText>
      )}
      {others.length > 0 && (
        <CardText size={18} lines={1} color={muted} style={{ marginTop: px(6) }}>
          {others.join('  /  ')}
        </CardText>
      )}
      <View
        style={{
          marginTop: px(20),
          paddingTop: px(14),
          gap: px(6),
          borderTopWidth: px(1),
          borderColor: line,
        }}
      >
        <CardText size={16} lines={1} color={muted}>
          {[format, players, tools].filter(Boolean).join('   ·   ')}
        </CardText>
        {!!conditions && <CardText size={16} lines={1} color={muted}>{conditions}</CardText>}
      </View>
      <View
        style={{
          marginTop: px(14),
          flexDirection: 'row',
          justifyContent: 'space-between',
          alignItems: 'baseline',
          gap: px(18),
        }}
      >
        <CardText size={18} weight={700} color={accent}>{contact}</CardText>
        <CardText size={13} color={muted} style={{ flexShrink: 0 }}>{SITE}</CardText>
      </View>
    </View>
  );
}
