export {realizarLoginCaptacao} from '../chain/tokensAvulsos';
