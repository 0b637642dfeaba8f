/*
 * Turns a paper into the slides that explain what it must show. The document type and sub type are
 * first mapped to an ordered list of topics, and each topic then gives a slide its picture, its
 * texts and its extras. The translation function comes in as an argument, so the mapping uses no
 * hook and can be called like any plain function.
 */
import './texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ImageType } from '#/assets/images/imageTable';
import { DocumentSubType, DocumentType } from '#/core/graphql/schema.generated';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { KivIcon } from '#/designKit/icon/KivIcon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { Paper } from './Paper';

/**
 * imageBottomElement may be false as well as absent, since ReactNode allows both, and the slide
 * then leaves its place out.
 */
export type Slide = {
  image: ImageType;
  imageBottomElement?: ReactNode;
  title: string;
  description: string;
  isEditAddressVisible: boolean;
};

/**
 * The keys serve twice: they pick the picture and form part of the text keys. A new topic
 * therefore needs a title and a description in the texts too, and the dot in
 * 'bankStatement.salary' is part of that path.
 */
const PICTURES = {
  name: 'creditApplyBankStatementS1',
  'bankStatement.salary': 'creditApplyBankStatementS2',
  pages: 'creditApplyBankStatementS3',
  address: 'creditApplyAddress',
  payslip: 'creditApplyPayslip',
  tax: 'creditApplyTaxDemandNoteS1',
  taxAndStatement: 'creditApplyTaxDemandAndBankStatementS3',
  studentId: 'creditApplyStudentId',
  unknown: 'creditApplyUnknown',
} as const;
type Topic = keyof typeof PICTURES;

/**
 * The order of the tests matters. Sub types with slides of their own are tested before the
 * document type, so a payslip given as income proof yields ['payslip'] and not the three bank
 * statement topics.
 */
function topicsOf({ documentType, subType }: Paper): [Topic, ...Topic[]] {
  if (subType === DocumentSubType.StudentId) return ['studentId'];
  if (subType === DocumentSubType.Unknown) return ['unknown'];
  if (subType === DocumentSubType.Payslip) return ['payslip'];
  if (subType === DocumentSubType.TaxDemandNote) return ['tax', 'pages'];
  if (subType === DocumentSubType.TaxDemandNoteAndBankStatement)
    return ['tax', 'bankStatement.salary', 'taxAndStatement'];
  // A utility bill given as address proof matches no sub type above, so it ends here with ['name',
  // 'address'].
  if (documentType === DocumentType.AddressProof) return ['name', 'address'];
  return documentType === DocumentType.IncomeProof ? ['name', 'bankStatement.salary', 'pages'] : ['name', 'pages'];
}

/**
 * A sample of a salary entry, laid over the foot of the picture. Its amount is a fixed text, not
 * the customer's own figure.
 */
function BankStatementSalaryBox() {
  const t = useTranslation();
  return (
    <Card>
      <View style={styles.salary}>
        <KivIcon name="bankTransfer" size={Spacings.L} color={Colors.Primary.brand} />
        <View style={styles.texts}>
          <Text type="Label1BoldBlack">
            {t('lending.documentUpload.requirementSlides.bankStatement.salaryBox.title')}
          </Text>
          <Text type="Label2LightGrey700">
            {t('lending.documentUpload.requirementSlides.bankStatement.salaryBox.description')}
          </Text>
        </View>
        <Text type="Label1BoldPositive" hasTabularFigures>
          {t('lending.documentUpload.requirementSlides.bankStatement.salaryBox.amount')}
        </Text>
      </View>
    </Card>
  );
}

export function documentSubTypeToSlides(paper: Paper, t: TranslationFunction): [Slide, ...Slide[]] {
  // Bills share the 'name' topic and its texts with other papers, but swap in a picture of their
  // own.
  const isBill = paper.subType === DocumentSubType.UtilityBill || paper.subType === DocumentSubType.MobileTelecomBill;
  const toSlide = (topic: Topic): Slide => ({
    image: isBill && topic === 'name' ? 'creditApplyBills' : PICTURES[topic],
    imageBottomElement: topic === 'bankStatement.salary' && <BankStatementSalaryBox />,
    title: t(`lending.documentUpload.requirementSlides.${topic}.title`),
    description: t(`lending.documentUpload.requirementSlides.${topic}.description`),
    isEditAddressVisible: topic === 'address',
  });
  // Taking the first topic apart from the others keeps the result typed as a list with at least
  // one slide. A plain map over the whole would lose that.
  const [first, ...others] = topicsOf(paper);
  return [toSlide(first), ...others.map(toSlide)];
}

const styles = StyleSheet.create({
  salary: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  texts: { flex: 1 },
});
