import { CreateAlert } from './CreateAlert';
import { TitleCheck } from './TitleCheck';

interface StepTitleProps {
  isForeign: boolean;
  /** False while people are asked about an older draft. */
  takesFocus: boolean;
}

export function StepTitle({ isForeign, takesFocus }: StepTitleProps) {
  return (
    <>
      <CreateAlert isForeign={isForeign} />
      <TitleCheck takesFocus={takesFocus} />
    </>
  );
}
