/** The phone's engine has no random source of its own; identifiers and tokens are made from it. */
import 'react-native-get-random-values';
