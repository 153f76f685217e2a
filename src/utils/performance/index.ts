export {
  getAttribute,
  getTrace,
  setAttribute,
  setAttributes,
  startTrace,
  stopTrace,
} from './named-traces';
export { initializePerformanceMonitors, MenuPerformanceStep } from './monitors';
export { AttributeName, TraceName } from './trace-names';
