import type { ComponentRef, RefObject } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { px } from '../cards/measures';
import { RecruitCard } from '../cards/RecruitCard';
import { useCoverTones } from '../colours/useCoverTones';
import type { RecruitCardModel } from '../model/recruitCardModel';
import { RECRUIT_CARD_SIZES, type RecruitFields } from '../model/recruitFields';

const MARGINS = 32;
const WIDEST = 600;
/** In points for a pixel of the saved picture. */
const LARGEST = 1 / 3;

interface CardPreviewProps {
  fields: RecruitFields;
  model: RecruitCardModel;
  /** Of the scenario: lends its colours also where no picture is shown. */
  coverUrl: string | null;
  /** Gets the view that becomes the picture. It isn't scaled, so the screen makes no difference. */
  cardRef: RefObject<ComponentRef<typeof View> | null>;
}

/** The card as large as the screen allows. */
export function CardPreview({ fields: { style }, model, coverUrl, cardRef }: CardPreviewProps) {
  const window = useWindowDimensions();
  const tones = useCoverTones(model.coverUrl ?? coverUrl);
  const { width, height } = RECRUIT_CARD_SIZES[style];
  const scale = Math.min(LARGEST, (Math.min(window.width, WIDEST) - MARGINS) / width);
  return (
    <View
      className="self-center overflow-hidden rounded-[10px]"
      style={{ width: width * scale, height: height * scale }}
    >
      <View style={{ transformOrigin: '0 0', transform: [{ scale: scale / px(1) }] }}>
        <View ref={cardRef} collapsable={false} style={{ width: px(width), height: px(height) }}>
          <RecruitCard style={style} model={model} palette={tones.palette} tones={tones} />
        </View>
      </View>
    </View>
  );
}
