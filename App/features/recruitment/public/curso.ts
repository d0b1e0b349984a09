export {buscaNoMapa, enderecoDoPolo} from '../course/enderecoDoPolo';
export {IconesDeDestaque} from '../course/IconesDeDestaque';
export {useCaptacaoInscricaoDetalheCursoCompartilhadaState} from '../course/useCaptacaoInscricaoDetalheCursoCompartilhadaState';
export {demaisMensalidades, isComDesconto, primeiraMensalidade} from '../course/valoresDoCurso';
export {VideoDoCurso} from '../course/VideoDoCurso';
