import type { ComponentType } from 'react';
import type { CardPalette } from '../colours/cardPalette';
import type { CoverTones } from '../colours/useCoverTones';
import type { RecruitCardModel } from '../model/recruitCardModel';
import type { RecruitStyle } from '../model/recruitFields';
import { CinemaCard } from './CinemaCard';
import { InkCard } from './InkCard';
import { PressCard } from './PressCard';
import { ReceiptCard } from './ReceiptCard';
import { TicketCard } from './TicketCard';

interface CardProps {
  model: RecruitCardModel;
  palette: CardPalette;
  tones: CoverTones;
}

const CARDS: Record<RecruitStyle, ComponentType<CardProps>> = {
  cinema: CinemaCard,
  ticket: TicketCard,
  ink: InkCard,
  receipt: ReceiptCard,
  press: PressCard,
};

export function RecruitCard({ style, ...card }: CardProps & { style: RecruitStyle }) {
  const Card = CARDS[style];
  return <Card {...card} />;
}
