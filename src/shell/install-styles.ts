import { installGlobalStyles } from '@/ruv/styles';

installGlobalStyles();
