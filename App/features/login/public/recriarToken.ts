export {recriarTokenByPassManterLogado} from '../chain/tokensAvulsos';
