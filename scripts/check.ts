import { conclude, lint, nativeModules, types, unitTests } from './checks';

void Promise.all([types(), lint(), nativeModules(), unitTests()]).then(conclude);
