// A blue gradient, small enough to live here, so that the banner shows without a file host and offline.
const GRADIENT =
  'data:image/png;base64,' +
  'iVBORw0KGgoAAAANSUhEUgAAADAAAAAQCAIAAADfzGvmAAAA8klEQVR42q1V7QrCMAxc+jzu29+iiCKKMjamoiiKKL7/E+hEtmzr' +
  'uibLftwoTa6XcE1hNElAKQegiar4VWgTo41UxUYTFTiAEO2CO03pZ5hj9CdpdKCYMh3cWTa4K6aKzWo05N48t+pKTU1/xTQdiBy8' +
  'xV7cB10xVuT+8ijlg65IAvn381cndsVmxUyTBeszzwddpGSTNcoINpdhXZFpZ4Xh9kpQ81Pwvw5yJsPkEO5ufaT1aylnsjZ5gVFy' +
  'byXoxgOzYrAhxwhR+jBMQvbowyajPYVx9mwnDPQB5wkqj47zV7WQ8gH/YQYYH97iPqB2BeMH0PIYDNxXFc0AAAAASUVORK5CYII=';

/** The profile background of whoever has none; a user record that carries it has none of its own. */
export const DEFAULT_ACCOUNT_BACKGROUND = process.env.EXPO_PUBLIC_DEFAULT_ACCOUNT_BACKGROUND || GRADIENT;
