import { useTranslation } from 'react-i18next';
import { TIMELINE_KINDS, type TimelineKind } from '../timelineKinds';
import { PillTabs } from './PillTabs';

interface TimelineSwitchProps {
  value: TimelineKind;
  onChange: (kind: TimelineKind) => void;
}

export function TimelineSwitch({ value, onChange }: TimelineSwitchProps) {
  const { t } = useTranslation('social');
  return (
    <PillTabs
      className="shrink self-center"
      value={value}
      onChange={onChange}
      options={TIMELINE_KINDS.map((kind) => ({ value: kind, label: t(`status.timelines.${kind}`) }))}
    />
  );
}
