export {useSafeAreaInsets as useSafeareaService} from 'react-native-safe-area-context';
