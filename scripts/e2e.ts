import { conclude } from './checks';
import { flows } from './flows';

void flows(process.argv[2]).then(conclude);
