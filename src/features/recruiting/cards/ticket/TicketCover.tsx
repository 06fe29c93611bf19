/*
 * Draws the large window of the ticket: the cover picture, or a gradient where there is none, with
 * system, title and tags at its lower left. The colour of the words is chosen first, from the
 * cover's tones and the palette. Shadow and veil then take the opposite lightness, so that the
 * words stand out from the picture. Later siblings lie on top, so the order is background,
 * picture, veil, words.
 */
import { View } from 'react-native';
import type { CardPalette } from '../../colours/cardPalette';
import { inkOver, isDarkInk } from '../../colours/contrast';
import type { CoverTones } from '../../colours/useCoverTones';
import type { RecruitCardModel } from '../../model/recruitCardModel';
import { CardPicture } from '../CardPicture';
import { CardText } from '../CardText';
import { Gradient } from '../Gradient';
import { fitTitle, px } from '../measures';

const WIDTH = 996;
const HEIGHT = 536;
/**
 * Also sets the right padding, 996 - 876 - 28 = 92, so the words get just the width that the title
 * is fitted to.
 */
const TEXT = WIDTH - 120;

interface TicketCoverProps {
  model: RecruitCardModel;
  palette: CardPalette;
  tones: CoverTones;
}

/** The window in the ticket's paper, with the title over the picture. */
export function TicketCover({ model, palette, tones }: TicketCoverProps) {
  const { coverUrl, system, title, tags } = model;
  const { background, glow, text } = palette;
  // Of the picture only the part behind the words counts.
  const behind = coverUrl ? tones.region(0, 0.45, 0.6, 0.55) : [];
  // The region is empty until the cover has been read. `inkOver` would answer that with the
  // accent, so the palette's text colour is used instead.
  const ink = behind.length ? inkOver(behind, palette) : text;
  const shadow = coverUrl && {
    textShadowRadius: px(8),
    textShadowColor: isDarkInk(ink) ? 'rgba(255,255,255,0.7)' : 'rgba(0,0,0,0.6)',
  };
  // Titles over a picture start smaller. Fifteen wide letters there skip 72 and 64, which would
  // leave less than a third of a line over, and stand in one line at 56.
  const sizes = coverUrl ? [72, 64, 56, 48, 42, 36] : [120, 104, 92, 80, 68, 56, 48];
  return (
    <View
      style={{
        position: 'absolute',
        left: px(32),
        top: px(32),
        width: px(WIDTH),
        height: px(HEIGHT),
        borderRadius: px(14),
        overflow: 'hidden',
      }}
    >
      {coverUrl ? (
        <>
          {/* Until the picture has come. A little smaller, or it would shine through at the corners. */}
          <View style={{ position: 'absolute', inset: px(3), borderRadius: px(14), backgroundColor: background }} />
          <CardPicture url={coverUrl} />
        </>
      ) : (
        <Gradient
          width={WIDTH}
          height={HEIGHT}
          from={[0.85, 0.2]}
          to={[0, 1]}
          stops={[
            { at: 0, color: glow },
            { at: 1, color: background },
          ]}
        />
      )}
      <View
        style={{
          position: 'absolute',
          left: 0,
          right: 0,
          bottom: 0,
          alignItems: 'flex-start',
          paddingTop: px(80),
          paddingBottom: px(30),
          paddingLeft: px(28),
          paddingRight: px(WIDTH - TEXT - 28),
        }}
      >
        {!!coverUrl && <Veil color={isDarkInk(ink) ? '#ffffff' : '#000000'} />}
        <View style={{ gap: px(2) }}>
          <CardText size={22} weight={700} color={ink} style={shadow}>{system}</CardText>
          <View style={{ height: px(2), backgroundColor: ink }} />
        </View>
        <CardText
          size={fitTitle(title, TEXT, 2, sizes)}
          weight={900}
          leading={1.15}
          lines={2}
          color={ink}
          style={[{ marginTop: px(10) }, shadow]}
        >
          {title}
        </CardText>
        {tags.length > 0 && (
          <CardText size={22} lines={1} color={ink} style={[{ opacity: 0.88 }, shadow]}>{tags.join(' · ')}</CardText>
        )}
      </View>
    </View>
  );
}

/** Busy pictures have every colour behind the words: it draws them towards one. */
function Veil({ color }: { color: string }) {
  // Clear at the top and strongest at the bottom. It must come before the words in the tree, or it
  // would cover them as well.
  return (
    <Gradient
      width={WIDTH}
      height={HEIGHT}
      from={[0, 0]}
      to={[0, 1]}
      stops={[
        { at: 0, color, opacity: 0 },
        { at: 0.35, color, opacity: 0.6 },
        { at: 1, color, opacity: 0.7 },
      ]}
    />
  );
}
