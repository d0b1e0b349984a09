export {default} from '../classes/ListagemAgendamentoAulasPraticasComponent';
