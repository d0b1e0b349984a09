export {ApplicationStyles} from './ApplicationStyles';
export {Borders} from './Borders';
export {Colors} from './Colors';
export {Flex} from './Flex';
export {Fonts} from './Fonts';
export {Images} from './Images';
export {Metrics} from './Metrics';
