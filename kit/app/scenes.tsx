import { View } from 'react-native';
import { MASCOT_SCENE_NAMES, MascotScene } from '@/mascot/MascotScene';
import { Page, Sample } from '../Page';

/** All scenes at once, all of them playing. */
export default function ScenesPage() {
  return (
    <Page>
      {MASCOT_SCENE_NAMES.map((name) => (
        <Sample key={name} title={name}>
          {name === 'cover' ? <Covers /> : <MascotScene name={name} />}
        </Sample>
      ))}
    </Page>
  );
}

/** In its own shape, and in the box of a scenario's row, which cuts it off above and below. */
function Covers() {
  return (
    <View className="flex-row items-end gap-4">
      <MascotScene name="cover" style={{ width: 180, height: 240 }} />
      <View className="overflow-hidden rounded-xl">
        <MascotScene name="cover" style={{ width: 80, height: 96 }} />
      </View>
    </View>
  );
}
