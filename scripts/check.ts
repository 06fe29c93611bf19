import { conclude, lint, types, unitTests } from './checks';

void Promise.all([types(), lint(), unitTests()]).then(conclude);
