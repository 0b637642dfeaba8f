/*
 * Exercises the ways of putting styled text on screen: full markdown, short labels with their own
 * rules, animated markdown, and sentences with components or links set inside them. Sample texts
 * go through s in English and Chinese before a renderer gets them. The only state is a press
 * counter, which feeds back into the sentence that holds the link.
 */
import { useState } from 'react';
import { GradientComponent } from '#/components/gradientShapes/GradientComponent';
import { InlineMarkdownLink } from '#/components/inlineText/InlineMarkdownLink';
import { rulesLabel1KivPlus, rulesLabel1White } from '#/components/inlineText/labelRules';
import { ReanimatedMarkdown } from '#/components/inlineText/ReanimatedMarkdown';
import { TextWithTextLink } from '#/components/inlineText/TextWithTextLink';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { Gradients } from '#/designKit/colors/Gradients';
import { Markdown } from '#/designKit/markdown/Markdown';
import { Text } from '#/designKit/text/Text';
import { Specimen, useSample } from '../Specimen';

/**
 * Covers a heading, bold, italics, a link, a bulleted list nested in a numbered one, a table with
 * struck-out text, and a quote. The three spaces before the inner dashes make those items children
 * of step 2, so the indentation must survive reformatting.
 */
const ARTICLE = `## Time deposits
Your rate is **fixed** for the *whole* term. See the [fee guide](https://example.com/fees).

1. Choose an amount
2. Choose a term
   - one week
   - up to 12 months

| Term | Rate |
|---|---|
| 3 months | ~~3.20%~~ **3.60%** |
| 6 months | 3.40% |

> Early withdrawal earns no interest.`;

/**
 * Follows the block structure of the English article, so change both together. The bold run ends
 * in a full-width colon and meets the next word with no space, a case the English text lacks.
 */
const ARTICLE_ZH = `## 定期存款
**請注意：**利率在整個存款期內不變。詳情請參閱[收費指南](https://example.com/fees)。

1. 選擇金額
2. 選擇存款期
   - 最短一星期
   - 最長 12 個月

| 存款期 | 年利率 |
|---|---|
| 3 個月 | ~~3.20%~~ **3.60%** |
| 6 個月 | 3.40% |

> 提早提取將不獲利息。`;

export function RichTexts() {
  const s = useSample();
  // Goes up by one when the terms link is pressed; the new render then builds the sentence with
  // "read 1 times" in place of 0.
  const [presses, setPresses] = useState(0);
  const offer = s('Earn **2% cashback** on everything', '所有消費均享 **2% 現金回贈**');

  // The {time} and {link} marks must match the keys of the object given to translateWithJsx in
  // both languages. Their order may differ between translations, because the values are looked up
  // by name.
  return (
    <>
      <Specimen name="Markdown">
        <Markdown>{s(ARTICLE, ARTICLE_ZH)}</Markdown>
      </Specimen>
      <Specimen name="Markdown labels" isDark>
        <Markdown rules={rulesLabel1White} mergeStyle={false}>
          {offer}
        </Markdown>
        <Markdown rules={rulesLabel1KivPlus} mergeStyle={false}>
          {offer}
        </Markdown>
      </Specimen>
      <Specimen name="ReanimatedMarkdown, GradientComponent">
        <ReanimatedMarkdown text={s('**7.8125** on 12 Mar', '3月12日 **7.8125**')} />
        <GradientComponent colors={Gradients.Main.S6PurplePink} locations={[0.2, 0.4]}>
          <Text type="H3BoldBlack">{s('Rewards every day', '每日都有精彩獎賞等你')}</Text>
        </GradientComponent>
      </Specimen>
      <Specimen name="Sentences">
        <Text type="BodyLightGrey700">
          {translateWithJsx(s('It arrives {time}. Read {link}.', '款項將於{time}到達。請參閱{link}。'), {
            time: <Text type="BodyBoldBlack">{s('within 2 hours', '兩小時內')}</Text>,
            link: <InlineMarkdownLink ctaUrl="https://example.com">{s('how it works', '運作方式')}</InlineMarkdownLink>,
          })}
        </Text>
        <TextWithTextLink
          textType="Label1LightGrey700"
          text={s(`I accept the terms (read ${presses} times).`, `我接受條款（已閱讀 ${presses} 次）。`)}
          link={{ linkText: s('terms', '條款'), textType: 'Label1MediumBlue', onPress: () => setPresses(presses + 1) }}
        />
      </Specimen>
    </>
  );
}
