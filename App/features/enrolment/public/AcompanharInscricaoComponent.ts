export {AcompanharInscricaoComponent} from '../lookup/AcompanharInscricaoComponent';
