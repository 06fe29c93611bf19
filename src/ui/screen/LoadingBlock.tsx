import { View } from 'react-native';
import { Spinner } from '../Spinner';

export function LoadingBlock() {
  return (
    <View className="items-center py-10">
      <Spinner />
    </View>
  );
}
