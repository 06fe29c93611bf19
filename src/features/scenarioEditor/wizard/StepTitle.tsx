import { FormValue } from '../form/FormValue';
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
      <FormValue name="originTitle">
        {(value, onChange) => <TitleCheck value={value} onChange={onChange} takesFocus={takesFocus} />}
      </FormValue>
    </>
  );
}
