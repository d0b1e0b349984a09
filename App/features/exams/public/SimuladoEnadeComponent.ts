export {default} from '../mock/SimuladoEnadeComponent';
