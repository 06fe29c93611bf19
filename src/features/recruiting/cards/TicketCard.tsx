import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { CardPalette } from '../colours/cardPalette';
import type { CoverTones } from '../colours/useCoverTones';
import type { RecruitCardModel } from '../model/recruitCardModel';
import { px } from './measures';
import { TicketCover } from './ticket/TicketCover';
import { stubOutline, TICKET_HEIGHT, TICKET_WIDTH, ticketOutline } from './ticket/ticketOutline';
import { TicketStub } from './ticket/TicketStub';

const SIZE = { width: px(TICKET_WIDTH), height: px(TICKET_HEIGHT) };

interface TicketCardProps {
  model: RecruitCardModel;
  palette: CardPalette;
  tones: CoverTones;
}

/** An admission ticket: the cover in a paper frame, and a dark stub to tear off. */
export function TicketCard({ model, palette, tones }: TicketCardProps) {
  return (
    <View style={SIZE}>
      <Svg {...SIZE} viewBox={`0 0 ${TICKET_WIDTH} ${TICKET_HEIGHT}`} style={{ position: 'absolute' }}>
        <Path d={ticketOutline} fill="#f6f1e7" stroke="#d8cfbd" strokeWidth={2} />
        <Path d={stubOutline} fill={palette.background} />
      </Svg>
      <TicketCover model={model} palette={palette} tones={tones} />
      <TicketStub model={model} palette={palette} />
    </View>
  );
}
