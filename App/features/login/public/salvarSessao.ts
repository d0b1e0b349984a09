export {salvarSessao} from '../chain/useAutenticacaoService';
