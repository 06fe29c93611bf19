import { conclude } from './checks';
import { flows } from './flows';

void flows(process.argv.slice(2).join(' ')).then(conclude);
