import neededModules from './neededModules.json';

/** The vendors' modules that the app calls. Each facility adds its name and interface from its own file. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface VendorModules {}

/** Without these a customer misses nothing: they measure how the app is used and where its customers come from. */
const DISPENSABLE_FACILITIES: readonly string[] = [
  'adjust',
  'amplitude',
  'appsFlyer',
  'firebaseAnalytics',
  'marketingCloud',
  'moEngage',
];

let linked: Partial<VendorModules> = {};
let areStandInsAllowed = true;

/** Called once, before any facility is used, with the vendors' modules that this build contains. */
export function configureVendorModules(options: { modules: Partial<VendorModules>; allowStandIns: boolean }) {
  const missing = neededModules.filter((facility) => !(facility in options.modules));
  if (!options.allowStandIns && missing.length > 0) {
    throw new Error(`This build may not use stand-ins, and lacks the vendor's module for: ${missing.join(', ')}.`);
  }
  linked = options.modules;
  areStandInsAllowed = options.allowStandIns;
}

/** The vendor's module where the build has it, else our stand-in. */
export function chooseModule<Facility extends keyof VendorModules>(
  facility: Facility,
  createStandIn: () => VendorModules[Facility],
): VendorModules[Facility] {
  const module = linked[facility];
  if (module !== undefined) return module;
  if (!areStandInsAllowed && !DISPENSABLE_FACILITIES.includes(facility)) {
    throw new Error(`This build may not use the stand-in for ${facility}.`);
  }
  return createStandIn();
}
