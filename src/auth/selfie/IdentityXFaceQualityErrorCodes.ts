/** Why the server found a picture unfit for comparing faces. */
export const IdentityXFaceQualityErrorCodes = {
  NO_FACE: 748,
  MULIPLE_FACES: 749,
  NO_EYES_2: 750,
  FRONTAL_POSE: 797,
  UNIFORM_LIGHTING: 798,
  POSE_ANGLE_ROLL: 799,
  BLUR: 800,
  TOO_DARK: 801,
  TOO_SMALL: 802,
  GRAYSCALE_DENSITY: 803,
  MEDICAL_MASK_DETECTED: 812,
  NO_EYES: 876,
  EYES_CLOSED: 877,
  GLOBAL_QUAL_SCORE: 878,
  INSUFFICIENT_QUALITY: 1008,
  SUBJECT_IS_WEARING_GLASSES: 1011,
} as const;

export const getFaceQualityErrorName = (code: number): string | undefined =>
  Object.entries(IdentityXFaceQualityErrorCodes).find(([, known]) => known === code)?.[0];
