/*
 * Points the platform's tracing at its service address on import and passes its functions on.
 */
import { setPerformanceAddress } from '@/platform/firebase-performance';
import { getServiceAddress } from '@/utils/environment/service-addresses';

setPerformanceAddress(getServiceAddress('performance'));

export { createTrace, stopNativeTrace, type Trace } from '@/platform/firebase-performance';
