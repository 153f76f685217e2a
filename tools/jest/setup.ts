import 'react-native-gesture-handler/jestSetup';
import { installGlobalStyles } from '../../src/ruv/styles';

installGlobalStyles();
