// What the page of an in-person subject shows and opens.
export {TituloDisciplinaComponent} from '../header/TituloDisciplinaComponent';
export {default as PlanoEnsinoComponent} from '../inPersonPlan/PlanoEnsinoComponent';
