import logo from '@assets/orvanel-logo.png';
import { Image, StyleSheet } from 'react-native';

export function Logo() {
  return <Image source={logo} alt="Orvanel" resizeMode="contain" style={styles.logo} />;
}

const styles = StyleSheet.create({ logo: { width: 180, height: 60, alignSelf: 'center' } });
