// A browser asks for a route's scripts when the route is first shown, some seventy small ones until home stands.
// What every visit begins with comes with the first script instead.
import './app/_layout';
import './app/(drawer)/_layout';
import './app/(drawer)/(tabs)/_layout';
import './app/(drawer)/(tabs)/index';
import 'expo-router/entry';
import './platform/pressByKey.web';
