import logo from '@assets/orvanel-logo.png';
import { Image } from 'react-native';

export function Logo() {
  return <Image source={logo} alt="Orvanel" resizeMode="contain" style={{ width: 180, height: 60, alignSelf: 'center' }} />;
}
