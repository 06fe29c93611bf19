import { useContentLocale } from '@/catalogue/contentLocale';
import { gameSystemName } from '@/catalogue/gameSystemName';
import { useGameSystems } from '@/features/systems/queries';
import { ChipRow, PickerChip } from './PickerChip';
import { PickerData } from './PickerData';

interface GameSystemPickerProps {
  value: string | undefined;
  onChange: (gameSystem: string | undefined) => void;
}

export function GameSystemPicker({ value, onChange }: GameSystemPickerProps) {
  const locale = useContentLocale();
  return (
    <PickerData query={useGameSystems()}>
      {(systems) => (
        <ChipRow>
          {systems
            .filter((system) => system.modCount > 0)
            .sort((one, other) => other.modCount - one.modCount)
            .map((system) => (
              <PickerChip
                key={system.id}
                selected={system.id === value}
                label={`${gameSystemName(system, locale)} (${system.modCount})`}
                onPress={() => onChange(system.id === value ? undefined : system.id)}
              />
            ))}
        </ChipRow>
      )}
    </PickerData>
  );
}
