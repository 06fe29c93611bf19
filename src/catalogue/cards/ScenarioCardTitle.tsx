import { Text } from '@/ui/Text';

export function ScenarioCardTitle({ title }: { title: string }) {
  return (
    <Text numberOfLines={2} weight="semibold" className="text-[15px] leading-5">
      {title}
    </Text>
  );
}
